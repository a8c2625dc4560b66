namespace Tovana.Contents.Social.SE413.Scripts;

/// <summary>A friend looks at what it would like. The child follows its eyes, and the friend gets the thing.</summary>
public sealed class SE413_Stage : GazeStage, ISectionStage
{
    private const float HatWidth = 170, SwaySeconds = 0.9f;

    /// <summary>How high the thing is in the friend's hand; 0 for a hat, and null for a wild animal, which stays where it is.</summary>
    public float? held;

    /// <summary>Whether another friend comes after it.</summary>
    public bool isLastSection;

    bool ISectionStage.IsLastOfSection => isLastSection;

    protected override bool StaysGlad => true;

    protected override (string Thing, string Wrong, string Right) Sounds { get; } = (SE413_SoundKey.appear, SE413_SoundKey.ld401_03_fail, SE413_SoundKey.ld409_03_success_02);

    protected override async Task Enjoy(Node choice)
    {
        HideOthers(choice);
        SoundLoader.PlaySfxFromKey(SE413_SoundKey.dancesuccess02);
        hero.Feel(Mood.Glad);
        if (held is not { } height)
        {
            choice.PunchTurn(8, SwaySeconds);
            return;
        }
        choice.Get<SpriteRenderer>()!.SortingOrder = 35;
        await Fly(choice, hero.Bone(height > 0 ? "hand" : "face").Position);
        choice.IsSwitchedOn = false;
        var thing = choice.Get<SpriteRenderer>()!.Sprite!.Picture;
        if (height > 0)
            hero.Hold(thing, height);
        else
            hero.Wear(thing, HatWidth);
    }
}
