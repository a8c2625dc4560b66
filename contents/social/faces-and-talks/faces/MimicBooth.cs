using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Modules.LiveCameraManager;

namespace Tovana.Contents.Social.Faces;

/// <summary>
/// Two pictures side by side: a friend who makes a face, and the child who makes it, too. No picture is kept, and no face is judged. Where there
/// is no camera another friend joins in, and the child makes its face before the screen.
/// </summary>
public sealed class MimicBooth : Component, IKnowsNextMoves
{
    private const int Order = 300;
    private const float Apart = 640, FrameAt = 60, ButtonAt = -400, ButtonSize = 190, FriendSize = 2.05f, NeckAt = -175, FadeSeconds = 0.4f, PauseSeconds = 0.4f, LookSeconds = 0.8f;

    private static readonly Vector2 s_view = new(540, 560);

    private static Picture Window { get; } = Picture.Draw("view", s_view.X, s_view.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, s_view.X, s_view.Y, 30), Color.Rgb(0xBFE6F5));
        p.Fill(Shape.Circle(new(0, -60), 230), Color.White.WithAlpha(0.35f));
    });

    private static Picture Border { get; } = Picture.Draw("frame", s_view.X + 80, s_view.Y + 80, static p =>
    {
        var frame = Craft.Box(0, 0, s_view.X + 40, s_view.Y + 40, 46);
        p.Lift(frame);
        p.Solid(frame, Color.White, 8);
    });

    private static Picture Wall { get; } = Picture.Draw("photo wall", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0xF9C9D6));
        for (var x = -1200; x < 1200; x += 160)
            p.Fill(Craft.Box(x, 0, 80, Backdrop.Height), Color.White.WithAlpha(0.25f));
    });

    private readonly List<SkeletonRenderer> _friends = [];
    private LiveCameraManager _camera = null!;
    private Node _other = null!;
    private SpriteRenderer _flash = null!;
    private bool _isPressed;

    private bool IsOpen => !_isPressed && Interact.Above(Node) is { CanInteractAndNotInteracting: true };

    /// <summary>What the child presses when its face is ready.</summary>
    public Node Button { get; private set; } = null!;

    /// <param name="friend">Who shows the face.</param>
    /// <param name="other">Who makes it, too, where there is no camera.</param>
    public static MimicBooth Add(Node stage, SkeletonData friend, SkeletonData other)
    {
        var node = new Node("booth", stage);
        var booth = node.Add<MimicBooth>();
        node.Picture(Wall, default, Backdrop.Height, Order);
        booth._friends.Add(Stand(Frame(node, -Apart / 2).Node, friend));
        booth._camera = Frame(node, Apart / 2);
        booth._other = new Node("friend without a camera", booth._camera.Node);
        booth._friends.Add(Stand(booth._other, other));
        booth.Button = node.Shutter(new(0, ButtonAt), ButtonSize, Order + 5);
        var touch = booth.Button.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => booth.IsOpen;
        touch.OnClick += (_, _) => booth._isPressed = true;
        booth._flash = node.Flash(Order + 20);
        return booth;
    }

    /// <summary>Lets the child make a face; ends when both were seen.</summary>
    /// <param name="stage">Whose turn opens for it.</param>
    /// <param name="task">The key of the line that asks for the face.</param>
    /// <param name="both">The key of what is said about both.</param>
    public async Task Mimic(StageBase stage, Mood mood, string task, string both, CancellationToken token)
    {
        _friends.ForEach(friend => friend.Feel(mood));
        SoundLoader.PlaySfxFromKey(Faces_SoundKey.open);
        Node.ExFadeActive(true, FadeSeconds);
        Button.IsSwitchedOn = false;
        await _camera.InitializeAsync(new CameraPermissionChecker());
        await _camera.Play();
        _other.IsSwitchedOn = !_camera.IsPlaying;
        await Wait.Seconds(SoundLoader.PlayFromKey(task), token);
        await Button.PopUp(FadeSeconds).Finished(token);
        stage.OpenTurn(task);
        await Wait.Until(() => _isPressed, token);
        stage.CloseTurn();
        Button.IsSwitchedOn = false;
        _camera.Stop();
        SoundLoader.PlaySfxFromKey(Faces_SoundKey.shutter);
        _flash.FadeTo(0, FadeSeconds).From(1);
        await Wait.Seconds(PauseSeconds, token);
        await Wait.Seconds(SoundLoader.PlayFromKey(both), token);
        await Wait.Seconds(LookSeconds, token);
        Node.ExFadeActive(false, FadeSeconds);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Button.IsActive && IsOpen ? [new Move.Tap(Button)] : [];

    protected override void OnCreate() => Node.IsSwitchedOn = false;

    private static LiveCameraManager Frame(Node parent, float x)
    {
        parent.Picture(Border, new(x, FrameAt), order: Order + 1);
        return parent.Mirror(Window, new(x, FrameAt), Order + 2);
    }

    private static SkeletonRenderer Stand(Node view, SkeletonData who)
    {
        view.Picture(Window, default, s_view.Y);
        var friend = view.Figure(who, default, FriendSize, order: 1);
        friend.Node.LocalPosition = new(0, NeckAt - (friend.Bone("head").Position.Y - friend.Node.Position.Y), 0);
        friend.Masking = Masking.Inside;
        return friend;
    }
}
