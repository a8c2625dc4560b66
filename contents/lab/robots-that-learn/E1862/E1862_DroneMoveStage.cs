namespace Tovana.Contents.Exp.E1862.Scripts;

/// <summary>The child flies a drone over the trees, and takes a photo wherever a camera waits.</summary>
public sealed class E1862_DroneMoveStage : StageBase, IKnowsNextMoves
{
    private const float Reach = 105, ComeSeconds = 1.5f, PhotoSeconds = 0.6f, SlideSeconds = 0.4f;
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

    private IEnumerable<Node> Left => applePoints.Concat(persimmonPoints).Where(static point => point.IsSwitchedOn);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } && Left.MinBy(point => Vector3.Distance(point.Position, drone.Position)) is { } next ? [remote.MoveTo(next.Position.AsVector2())] : [];

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.e1862_drone);
        BeginTask(E1862_SoundKey.kr_E1862_mini_02);
        drone.MoveBy(s_away, ComeSeconds).Ease(Ease.OutQuad);
        await Pause(ComeSeconds - SlideSeconds);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.Slide);
        foreach (var point in applePoints.Concat(persimmonPoints))
            point.PopUp();
        remote.Node.IsSwitchedOn = true;
        await remote.Node.MoveTo(remote.Node.Position, SlideSeconds).From(remote.Node.Position + s_below).Ease(Ease.OutQuad).Finished(Visit);
        OpenTurn(E1862_SoundKey.kr_E1862_mini_02);
        ShowHow();
        await Wait.While(() => Left.Any(), Visit);
        CloseTurn();
        remote.Node.ExFadeActive(false, 0.4f);
        drone.MoveTo(new Vector3(s_top, 0), ComeSeconds).Ease(Ease.InOutQuad);
        await Task.WhenAll(Say(E1862_SoundKey.kr_E1862_mini_08), Pause(ComeSeconds));
        foreach (var photo in photos)
        {
            SoundLoader.PlaySfxFromKey(E1862_SoundKey.Picture);
            photo.IsSwitchedOn = true;
            photo.MoveTo(photo.Position, PhotoSeconds).From(drone.Position).Ease(Ease.OutQuad);
            photo.ScaleTo(photo.LocalScale, PhotoSeconds).From(Vector3.Zero);
            await Pause(PhotoSeconds);
        }
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.e1862_drone);
        drone.MoveBy(s_away, ComeSeconds).Ease(Ease.InQuad);
        await Say(E1862_SoundKey.kr_E1862_mini_09);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.mn509_01_clear);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await Pause(1.5f);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        drone.Position -= new Vector3(s_away, 0);
        foreach (var hidden in photos.Concat(applePoints).Concat(persimmonPoints).Append(remote.Node))
            hidden.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        if (Interact is not { CanInteract: true })
            return;
        foreach (var point in Left.Where(point => Vector3.Distance(point.Position, drone.Position) < Reach).ToArray())
            Collect(point);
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
