using Tovana.VaskLab;

namespace Tovana.Contents.Social.SE413.Scripts;

/// <summary>A friend looks at what it would like. The child follows its eyes, and the friend gets the thing.</summary>
public sealed class SE413_Stage : VaskStageBase<ShareData>
{
    private const float HatWidth = 170;

    public SkeletonRenderer hero = null!;

    /// <summary>How high the thing is in the friend's hand; 0 for a hat.</summary>
    public float held;

    /// <summary>The friend's lines: what it would like, and what it says when it gets it.</summary>
    public string question = "", thanks = "";

    /// <summary>The friend's hints: its eyes go to the other side, or higher, or lower than what was touched.</summary>
    public string otherSide = "", higher = "", lower = "";

    private ParticleSystem _sparkle = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _sparkle = Node.Effect(Particles.Stars, order: 40);
        var area = hero.LocalBounds;
        hero.Node.Area(area.Size, area.Center);
        // Whoever touches the friend sees from where to choose.
        WhenTapped(hero.Node, () =>
        {
            SoundLoader.PlaySfxFromKey(SE413_SoundKey.appear);
            choices.ForEach(static choice => choice.Pulse());
        });
    }

    protected override async Task Appear()
    {
        hero.LookAt(answers[0]);
        await Task.WhenAll(ShowChoices(SE413_SoundKey.appear), Say(question));
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(SE413_SoundKey.ld401_03_fail);
        choice.SayNo();
        var way = answers[0].Position - choice.Position;
        return Say(MathF.Abs(way.X) > 1 ? otherSide : way.Y > 0 ? higher : lower);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(SE413_SoundKey.ld409_03_success_02);
        _sparkle.PlayOnce(choice.Position);
        HideOthers(choice);
        choice.Get<SpriteRenderer>()!.SortingOrder = 35;
        await Fly(choice, hero.Bone(held > 0 ? "hand" : "face").Position);
        Take(choice);
        hero.LookAt(null);
        hero.Feel(Mood.Glad);
        hero.State.PlayOnce("correct");
        await Say(thanks);
    }

    private void Take(Node choice)
    {
        choice.IsSwitchedOn = false;
        var thing = choice.Get<SpriteRenderer>()!.Sprite!.Picture;
        if (held > 0)
            hero.Hold(thing, held);
        else
            hero.Wear(thing, HatWidth);
    }
}
