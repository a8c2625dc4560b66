using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Common.Utils.Lecture;
using Tovana.Modules.LiveCameraManager;

namespace Tovana.Contents.Coding.Poses;

/// <summary>Somebody shows poses. The child takes each before a camera, and collects their cards in a row.</summary>
public sealed class PoseStage : StageBase, IShowsOnCard
{
    private const float LieSeconds = 0.6f, FlySeconds = 1.5f, PauseSeconds = 1, RestSeconds = 0.5f, RiseSeconds = 1, RowDepth = 420, StartSize = 220;
    private const int ButtonOrder = 330;

    /// <summary>Below the mirror.</summary>
    private static readonly Vector2 s_start = new(0, -330);

    public PoseMirror mirror = null!;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<PoseQuestion> questions = [];

    /// <summary>Where the cards are collected, and how tall they are there.</summary>
    public IReadOnlyList<Node> slots = [];
    public float cardHeight;

    /// <summary>What holds these places. It slides up when the child is to collect something.</summary>
    public Node row = null!;

    /// <summary>The keys of the lines that tell who shows the poses, and that the child sees itself.</summary>
    public string model = "", self = "";

    /// <summary>The keys of the lines that ask the child to touch the camera and to stand in the ring, and that praise it in the end.</summary>
    public string camera = "", look = "", done = "";

    /// <summary>The keys of what helps whoever needs long.</summary>
    public IReadOnlyList<string> help = [];

    private Tween? _rise;

    Node? IShowsOnCard.OnCard => mirror.Model.Node;

    protected override void OnCreate()
    {
        row.IsSwitchedOn = false;
        mirror.Darken();
    }

    protected override async Task Run()
    {
        if (!await mirror.Open(new CameraPermissionChecker()))
        {
            CompleteStage();
            return;
        }
        var entry = Node.FindAbove<TickEntry>()!;
        using (var enough = CancellationTokenSource.CreateLinkedTokenSource(Visit))
        {
            entry.OfferEnd(enough.Cancel);
            try
            {
                await PlayUntil(() => Learn(enough.Token), enough.Token);
            }
            catch (OperationCanceledException) when (!Visit.IsCancellationRequested)
            {
                CloseTurn();
                SoundLoader.StopNarration();
                GiveAll();
            }
            await Pause(RestSeconds);
        }
        entry.OfferEnd(SoundLoader.StopNarration);
        mirror.End();
        mirror.Model.State.Set(0, "clear", loop: true);
        SoundLoader.PlayFromKey(done);
        await SoundLoader.Quiet(Visit);
        entry.TakeBack();
        CompleteStage();
    }

    private async Task Learn(CancellationToken enough)
    {
        await mirror.Present(model, self, enough);
        // The child has seen who is there, and begins when it likes.
        var star = Node.Picture(Pictures.Get("star"), s_start, StartSize, ButtonOrder).Node;
        star.Area(new(StartSize));
        await Press(star, Poses_SoundKey.begin);
        await Pause(RestSeconds);
        await mirror.ShowHelp(look, enough);
        await Pause(RestSeconds);
        await Press(Node.Shutter(s_start, StartSize, ButtonOrder), camera);
        await Pause(RestSeconds);
        row.IsSwitchedOn = true;
        _rise = row.MoveLocalYTo(row.LocalPosition.Y, RiseSeconds).From(row.LocalPosition.Y - RowDepth);
        await mirror.Begin(look, help, enough);
        await Wait.While(() => _rise.IsActive, enough);
        foreach (var (question, slot) in questions.Zip(slots))
            await Collect(await mirror.Imitate(this, question, enough), slot, enough);
    }

    /// <summary>A button comes, and is gone as soon as the child has touched it.</summary>
    /// <param name="task">The key of the line that asks for that.</param>
    private async Task Press(Node button, string task)
    {
        button.PopUp();
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.appears);
        try
        {
            GiveTask(task);
            var touched = Touch(button, task);
            ShowStep();
            await touched;
            SoundLoader.PlaySfxFromKey(Poses_SoundKey.touched);
        }
        finally
        {
            button.Destroy();
        }
    }

    /// <summary>Whoever has had enough gets all cards: the robot needs them.</summary>
    private void GiveAll()
    {
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.placed);
        row.IsSwitchedOn = true;
        _rise?.Complete();
        foreach (var (card, slot) in mirror.GiveCards().Zip(slots))
        {
            card.Position = slot.Position;
            card.LocalScale = new(SizeIn(card));
            card.PopUp();
        }
    }

    private float SizeIn(Node card) => cardHeight / card.Get<SpriteRenderer>()!.LocalBounds.Height;

    private async Task Collect(Node card, Node slot, CancellationToken enough)
    {
        await Pause(LieSeconds);
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.fly);
        card.ScaleTo(SizeIn(card), FlySeconds);
        await CodingTweenUtils.CatmullromMove(card, slot.Position, centerRatio: 0.5f, centerHeightRatio: 0.2f).Finished(enough);
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.placed);
        await Pause(PauseSeconds);
        await SoundLoader.Quiet(enough);
    }
}
