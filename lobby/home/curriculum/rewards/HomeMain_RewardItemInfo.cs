namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>A kind of reward.</summary>
/// <param name="Name">What it is, and what friends do with it.</param>
/// <param name="Code">How the curriculum calls it.</param>
/// <param name="PictureName">What it looks like.</param>
/// <param name="Size">How large it is in the box. On the ground it is smaller.</param>
public sealed record HomeMain_RewardItemInfo(string Name, string Code, string PictureName, float Size = 300)
{
    private const float DroppedShare = 0.35f;

    public Picture Picture => Pictures.Get(PictureName);

    /// <summary>Food is eaten by the friend of the round; everything else stays there.</summary>
    public bool IsFood => Code.StartsWith(LectureItemType.FOOD, StringComparison.Ordinal);

    public float DroppedSize => Size * DroppedShare;
}
