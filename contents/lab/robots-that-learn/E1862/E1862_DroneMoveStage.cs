namespace Tovana.Contents.Exp.E1862.Scripts;

/// <summary>The child flies a drone over the trees, and takes a photo wherever a camera waits.</summary>
public sealed class E1862_DroneMoveStage : StageBase, IKnowsNextMoves
{
    private const float Reach = 105, FlySeconds = 3, RiseSeconds = 1.5f, PhotoSeconds = 0.5f, SlideSeconds = 0.5f, ClearSeconds = 6, LeanDegrees = -18;
    private const int Good = 4;

    /// <summary>From beside the screen to its middle, and on.</summary>
    private static readonly Vector2 s_away = new(1500, 0);

    /// <summary>From below the screen to where the child finds the arrows.</summary>
    private static readonly Vector3 s_below = new(0, -500, 0);

    /// <summary>Above all photos.</summary>
    private static readonly Vector2 s_top = new(0, 350);

    public Node drone = null!;
    public SteerArrows remote = null!;

    /// <summary>Where a photo of these trees is missing.</summary>
    public Node[] applePoints = [], persimmonPoints = [];

    /// <summary>What comes of it in the end.</summary>
    public Node[] photos = [];

    /// <summary>In another order in each play: the first two are equally far, and help leads to either.</summary>
    private Node[] _points = [];

    private IEnumerable<Node> Left => _points.Where(static point => point.IsSwitchedOn);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } && Left.MinBy(point => Vector3.Distance(point.Position, drone.Position)) is { } next ? [remote.MoveTo(next.Position.AsVector2())] : [];

    protected override async Task Run()
    {
        await Say(E1862_SoundKey.kr_E1862_mini_01);
        await Fly(Ease.OutQuad, lean: 0);
        BeginTask(E1862_SoundKey.kr_E1862_mini_02);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.Slide);
        foreach (var point in _points)
            point.PopUp();
        remote.Node.IsSwitchedOn = true;
        await remote.Node.MoveTo(remote.Node.Position, SlideSeconds).From(remote.Node.Position + s_below).Ease(Ease.OutQuad).Finished(Visit);
        OpenTurn(E1862_SoundKey.kr_E1862_mini_02);
        ShowHow();
        await Wait.While(() => Left.Any(), Visit);
        CloseTurn();
        remote.Node.MoveTo(remote.Node.Position + s_below, SlideSeconds).Ease(Ease.OutQuad).OnComplete(() => remote.Node.IsSwitchedOn = false);
        await Say(E1862_SoundKey.kr_E1862_mini_08);
        await Pause(1);
        await drone.MoveTo(new Vector3(s_top, 0), RiseSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        await Fly(Ease.InQuad, LeanDegrees);
        // It sends them from where it has gone.
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.e1862_picture);
        foreach (var photo in photos)
        {
            photo.IsSwitchedOn = true;
            photo.MoveTo(photo.Position, PhotoSeconds).From(drone.Position).Ease(Ease.OutQuad);
            photo.ScaleTo(photo.LocalScale, PhotoSeconds).From(Vector3.Zero);
            await Pause(PhotoSeconds);
        }
        await Say(E1862_SoundKey.kr_E1862_mini_09);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.mn509_01_clear);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        Node.Effect(Particles.Confetti, order: 100).PlayOnce();
        await Pause(ClearSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        _points = Game.Random.Shuffle(applePoints.Concat(persimmonPoints));
        remote.Pressed += static (_, _) => SoundLoader.PlaySfxFromKey(E1862_SoundKey.c0262_01_waterpop);
        drone.Position -= new Vector3(s_away, 0);
        drone.LocalAngles = new(0, 0, LeanDegrees);
        foreach (var hidden in photos.Concat(_points).Append(remote.Node))
            hidden.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        // Whoever only hovers there takes no photo.
        if (Interact is not { CanInteract: true } || !remote.IsMoving)
            return;
        foreach (var point in Left.Where(point => Vector3.Distance(point.Position, drone.Position) < Reach).ToArray())
            Collect(point);
    }

    /// <summary>Into the picture, or out of it. The faster it is, the more it leans.</summary>
    private Task Fly(Ease ease, float lean)
    {
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.e1862_drone);
        drone.TurnLocalTo(lean, FlySeconds).Ease(ease);
        return drone.MoveBy(s_away, FlySeconds).Ease(ease).Finished(Visit);
    }

    private void Collect(Node point)
    {
        var taken = E1862_SoundKey.marimba.Count - Left.Count();
        point.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.marimba[taken]);
        Burst(point);
        Hit();
        if (!Left.Any())
            return;
        if (!applePoints.Any(static point => point.IsSwitchedOn) && applePoints.Contains(point))
            SoundLoader.PlayFromKey(E1862_SoundKey.kr_E1862_mini_06);
        else if (!persimmonPoints.Any(static point => point.IsSwitchedOn) && persimmonPoints.Contains(point))
            SoundLoader.PlayFromKey(E1862_SoundKey.kr_E1862_mini_07);
        else if (taken + 1 == Good)
            SoundLoader.PlayFromKey(E1862_SoundKey.kr_E1862_mini_03);
    }
}
