namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>The places on the ground where rewards lie, evenly between the edges of the screen. 0 is the middle.</summary>
/// <param name="HalfWidth">Half the width of the screen.</param>
/// <param name="Count">How many there are.</param>
public readonly record struct RewardSlots(float HalfWidth, int Count)
{
    /// <summary>What stays free at each edge.</summary>
    public const float Spacing = 60;

    private const int Fewest = 6;

    private float Step => 2 * (HalfWidth - Spacing) / (Count + 2);

    /// <summary>As many as the curriculum has places for.</summary>
    public static RewardSlots For(CurriculumList? list, float halfWidth) =>
        new(halfWidth, Math.Max(Fewest, list?.curriculum.SelectMany(static round => round.curriculumInfo).Max(static day => day.item?.position) ?? 0));

    public float PlaceOf(int position) => Spacing - HalfWidth + (Step * (position + 1));

    /// <summary>Food lies in the middle, unless something stands there: then beside it.</summary>
    /// <param name="ornament">Where something stands, if anything does.</param>
    public float PlaceOfFood(int? ornament)
    {
        for (var i = 0; i < Count; i++)
            if (PlaceOf(i) <= 0 && PlaceOf(i + 1) >= 0)
                return ornament == i ? PlaceOf(i + 1) : ornament == i + 1 ? PlaceOf(i) : 0;
        return 0;
    }
}
