namespace Tovana.Contents.Math.MN525;

/// <summary>Which houses get a parcel in this play: by turns one of the upper and one of the lower row, none twice.</summary>
public sealed class MN525_Count : ShareData
{
    /// <summary>Where the car starts: nobody has to be led there.</summary>
    public const int Start = 3;

    private int[] _upper = [], _lower = [];

    public int AnswerOf(int round) => (round % 2 == 0 ? _upper : _lower)[round / 2];

    public override void Initialize()
    {
        base.Initialize();
        _upper = Game.Random.Shuffle(Enumerable.Range(2, 8).Where(static number => number != Start));
        _lower = Game.Random.Shuffle(Enumerable.Range(12, 7));
    }
}
