using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Contents.Coding.Poses;

/// <summary>Somebody shows poses. The child takes each, or finds its card, and collects the cards in a row.</summary>
public sealed class PoseStage : StageBase, IShowsOnCard
{
    private const float FlySeconds = 0.7f, PauseSeconds = 0.4f;

    public PoseMirror mirror = null!;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<PoseQuestion> questions = [];

    /// <summary>Where the cards are collected, and how tall they are there.</summary>
    public IReadOnlyList<Node> slots = [];
    public float cardHeight;

    /// <summary>The keys of the lines that ask a child before a camera to stand in the ring, and that praise it in the end.</summary>
    public string look = "", done = "";

    /// <summary>The keys of what helps before a camera.</summary>
    public IReadOnlyList<string> help = [];

    Node? IShowsOnCard.OnCard => mirror.Model.Node;

    protected override async Task Run()
    {
        await mirror.Begin(new CameraPermissionChecker(), look, "", help, Visit);
        foreach (var (question, slot) in questions.Zip(slots))
            await Collect(await mirror.Imitate(this, question, Visit), slot);
        mirror.End();
        mirror.Model.State.Set(0, "clear", loop: true);
        mirror.Other.State.Set(0, "clear", loop: true);
        await Say(done);
        CompleteStage();
    }

    private async Task Collect(Node card, Node slot)
    {
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.fly);
        card.ScaleTo(cardHeight / card.Get<SpriteRenderer>()!.LocalBounds.Height, FlySeconds);
        await card.MoveTo(slot.Position, FlySeconds).Ease(Ease.InOutSine).Finished(Visit);
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.placed);
        await Pause(PauseSeconds);
    }
}
