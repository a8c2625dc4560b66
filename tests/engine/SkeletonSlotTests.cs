/*
 * Checks what a slot shows when an animation, the set-up pose, a skin and code disagree. The
 * constructor builds one figure; the tests set an animation on track 0, let the game run for a
 * fraction of a second or more and read the slot or bone back. Where code has to act in the same
 * frame as the animation, a small component changes the skeleton from its update.
 */
namespace Tovana.Engine.Tests;

/// <summary>Who has the last word on what a figure shows: its animation, its set-up, or the code.</summary>
public sealed class SkeletonSlotTests : GameTests
{
    private readonly SkeletonRenderer _figure;

    /// <summary>
    /// The attachments share one sprite, so only their names tell them apart. "stand" has no key
    /// for the slot and "sleep" none for the bone, which lets a test see what is left when a key
    /// goes away.
    /// </summary>
    public SkeletonSlotTests()
    {
        var sprite = new Sprite(Picture.Draw("part", 10, 10, static painter => painter.Fill(Shape.Circle(5), Color.White)));
        _figure = new Node("figure").Add<SkeletonRenderer>(view => view.Data = new SkeletonBuilder("figure")
            .Bone("root")
            .Slot("eyes", "root", new Attachment("open", sprite), new Attachment("closed", sprite), new Attachment("wide", sprite))
            .Animation("stand", 1, static move => move.Turn("root", (0, 0), (1, 0)))
            .Animation("sleep", 1, static move => move.Show("eyes", (0, "closed")).Fade("eyes", (0, 0.5f)))
            .Animation("roll", 1, static move => move.Turn("root", (0, 0, Ease.Linear), (1, -720)))
            .Data);
    }

    private Slot Eyes => _figure.Skeleton.FindSlot("eyes")!;

    [Fact]
    public void WhatAnAnimationShowedGoesWithIt()
    {
        _figure.State.Set(0, "sleep");
        Run(0.3f);
        Assert.Equal(("closed", 0.5f), (Eyes.Attachment!.Name, Eyes.Color.A));

        // Nothing in "stand" touches the eyes, so they must return to the set-up: the first
        // attachment, "open", at full alpha.
        _figure.State.Set(0, "stand");
        Run(0.3f);
        Assert.Equal(("open", 1f), (Eyes.Attachment!.Name, Eyes.Color.A));
    }

    [Fact]
    public void WhatCodeSetStaysWhileNoAnimationSaysOtherwise()
    {
        _figure.State.Set(0, "stand", loop: true);
        _figure.Skeleton.SetAttachment("eyes", "wide");
        Eyes.Color = Color.White.WithAlpha(0.2f);
        Run(0.3f);
        Assert.Equal(("wide", 0.2f), (Eyes.Attachment!.Name, Eyes.Color.A));

        // "sleep" has a key for the slot at time 0 and so takes it over from the code.
        _figure.State.Set(0, "sleep");
        Run(0.1f);
        Assert.Equal("closed", Eyes.Attachment!.Name);
    }

    [Fact]
    public void WhatAnUpdateSetsBeatsTheAnimationInThePictureOfThatFrame()
    {
        _figure.State.Set(0, "sleep", loop: true);
        _figure.Node.Add<EachUpdate>().Do = static skeleton => skeleton.SetAttachment("eyes", "wide");
        Run(0.1f);
        Assert.Equal("wide", Eyes.Attachment!.Name);
    }

    [Fact]
    public void ANewSkinKeepsTheFaceThatAnAnimationMakes()
    {
        _figure.State.Set(0, "sleep", loop: true);
        // Setting the skin in every update must not put the set-up's "open" back over the
        // animation's "closed".
        _figure.Node.Add<EachUpdate>().Do = static skeleton => skeleton.SetSkin("default");
        Run(0.1f);
        Assert.Equal("closed", Eyes.Attachment!.Name);
    }

    [Fact]
    public void AFigureThatRolledDoesNotTurnBackWhenItRests()
    {
        _figure.State.Set(0, "roll");
        Run(1.1f);
        var bone = _figure.Bone("root");
        _figure.State.Set(0, "stand");
        // The roll ends at -720 degrees, the same direction as 0. A blend that unwound the two
        // turns would show only on the way, so every step is checked; the remainder folds -720 to
        // 0.
        for (var i = 0; i < 15; i++)
        {
            Game.Step();
            Assert.Equal(0, MathF.IEEERemainder(bone.LocalAngles.Z, 360), 0.5f);
        }
    }

    [Fact]
    public void APaintedSkinShowsWhereItHasSomethingAndTheDefaultElsewhere()
    {
        var painted = new Attachment("open", new Sprite(Picture.Draw("painted", 10, 10, static painter => painter.Fill(Shape.Circle(5), Color.Black))));
        _figure.Skeleton.SetSkin(new Skin("mine").Set("eyes", painted));
        // Both attachments are called "open", so only the reference proves which skin it came
        // from.
        Assert.Same(painted, Eyes.Attachment);
        // The skin "mine" has no "closed", so the name is found in the default skin.
        _figure.State.Set(0, "sleep");
        Run(0.1f);
        Assert.Equal("closed", Eyes.Attachment!.Name);
        _figure.State.Set(0, "stand");
        Run(0.1f);
        Assert.Same(painted, Eyes.Attachment);
    }

    private sealed class EachUpdate : Component
    {
        public Action<Skeleton>? Do { get; set; }

        protected override void OnUpdate() => Do?.Invoke(Node.Get<SkeletonRenderer>()!.Skeleton);
    }
}
