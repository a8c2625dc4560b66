using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Booths;

/// <summary>A friend makes a face, and the child makes it, too, and sees itself. No face is judged. Without a camera that is left out.</summary>
public sealed class MimicBooth : Booth, IKnowsNextMoves
{
    private const float FramesAt = 60, ButtonAt = -400, ButtonSize = 190, FriendSize = 2.05f, NeckAt = -175, FadeSeconds = 0.5f, RestSeconds = 0.5f, ButtonSeconds = 0.8f, FlashSeconds = 0.5f, LookSeconds = 3, SwellSeconds = 0.8f, OutlineSeconds = 0.8f;
    private const int Swellings = 2, StagesWithHint = 2;

    private SpriteRenderer _flash = null!, _outline = null!;
    private ParticleSystem _sparkle = null!;
    private bool _isPressed;

    private bool IsOpen => !_isPressed && Interact.Above(Node) is { CanInteractAndNotInteracting: true };

    /// <summary>What the child presses when its face is ready.</summary>
    public Node Button { get; private set; } = null!;

    /// <param name="friend">Who shows the face.</param>
    public static MimicBooth Add(Node stage, SkeletonData friend)
    {
        var node = new Node("booth", stage);
        var booth = node.Add<MimicBooth>();
        node.Picture(s_wall, default, Backdrop.Height, Order);
        booth.Build(friend, FramesAt, s_window, Near);
        booth.Button = node.Shutter(new(0, ButtonAt), ButtonSize, Order + 5);
        var touch = booth.Button.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => booth.IsOpen;
        touch.OnClick += (_, _) => booth._isPressed = true;
        booth._flash = node.Flash(Order + 20);
        booth._sparkle = node.Effect(Particles.Twinkle, order: Order + 21, at: new(Apart / 2, FramesAt));
        booth._outline = booth.Mirror.Node.Picture(s_outline, default, order: Order);
        booth._outline.Masking = Masking.Inside;
        return booth;
    }

    /// <summary>Lets the child make a face; ends when both were seen, or at once where there is nothing to see it with.</summary>
    /// <param name="stage">Whose turn opens for it.</param>
    /// <param name="task">The key of the line that asks for the face.</param>
    /// <param name="both">The key of what is said about both.</param>
    public async Task Mimic(StageBase stage, Mood mood, string task, string both, CancellationToken token)
    {
        if (!await Look(new CameraPermissionChecker()))
            return;
        await Wait.Seconds(RestSeconds, token);
        Model.Feel(mood);
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.open);
        Node.ExFadeActive(true, FadeSeconds);
        Button.IsSwitchedOn = false;
        // Whoever is ready doesn't have to wait for the end of the words.
        Button.PopUp(ButtonSeconds);
        _outline.Node.IsSwitchedOn = true;
        stage.GiveTask(task);
        PointAtButton(task, stage.Index < StagesWithHint, token).Forget();
        await Wait.Until(() => _isPressed, token);
        stage.CloseTurn();
        SoundManager.Instance.StopNar();
        Button.IsSwitchedOn = false;
        _outline.Node.IsSwitchedOn = false;
        Mirror.Stop();
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.shutter);
        await _flash.FadeTo(1, FlashSeconds).Finished(token);
        await _flash.FadeTo(0, FlashSeconds).Finished(token);
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.right);
        var said = SoundLoader.Say(both, token);
        // The last picture is followed by the joy at the end.
        if (!stage.IsLastStage)
        {
            _sparkle.PlayOnce();
            await Wait.Seconds(LookSeconds, token);
        }
        await said;
        Node.ExFadeActive(false, FadeSeconds);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Button.IsActive && IsOpen ? [new Move.Tap(Button)] : [];

    protected override void OnCreate() => Node.IsSwitchedOn = false;

    /// <summary>Each time the task is said, a new button swells when its turn comes: at the end. Whoever hears it again sees, too, where the face belongs.</summary>
    private async Task PointAtButton(string task, bool isNew, CancellationToken token)
    {
        for (var isFirst = true; !_isPressed; isFirst = false)
        {
            await Wait.Until(() => _isPressed || SoundLoader.IsSaying(task), token);
            if (!isFirst)
                BlinkOutline(token).Forget();
            await Wait.Until(() => _isPressed || SoundManager.Instance is not { Line: { } line } sound || line.Length - sound.Heard < SwellSeconds * Swellings, token);
            if (!_isPressed && isNew)
                Button.Pulse(length: SwellSeconds, times: Swellings);
            await Wait.While(() => !_isPressed && SoundLoader.IsSaying(task), token);
        }
    }

    private async Task BlinkOutline(CancellationToken token)
    {
        for (var i = 0; i < 2 * Swellings; i++)
            await _outline.FadeTo(i % 2, OutlineSeconds).Finished(token);
    }

    /// <summary>So near that one sees little but the face.</summary>
    private static SkeletonRenderer Near(Node view, SkeletonData who)
    {
        var friend = view.Figure(who, default, FriendSize, order: 1);
        friend.Node.LocalPosition = new(0, NeckAt - (friend.Bone("head").Position.Y - friend.Node.Position.Y), 0);
        return friend;
    }

    private static readonly Picture s_window = Picture.Draw("view", View.X, View.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, View.X, View.Y, 30), Color.Rgb(0xBFE6F5));
        p.Fill(Shape.Circle(new(0, -60), 230), Color.White.WithAlpha(0.35f));
    });

    private static readonly Picture s_outline = Picture.Draw("outline of a face", View.X, View.Y, static p =>
    {
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 10), new(300, 380))), Color.White.WithAlpha(0.85f), 9);
        p.Stroke(Shape.Draw(static o => o.Move(-250, -280).Curve(-230, -200, -120, -190, -70, -170)), Color.White.WithAlpha(0.85f), 9);
        p.Stroke(Shape.Draw(static o => o.Move(250, -280).Curve(230, -200, 120, -190, 70, -170)), Color.White.WithAlpha(0.85f), 9);
    });

    private static readonly Picture s_wall = Picture.Draw("photo wall", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0xF9C9D6));
        for (var x = -1200; x < 1200; x += 160)
            p.Fill(Craft.Box(x, 0, 80, Backdrop.Height), Color.White.WithAlpha(0.25f));
    });
}
