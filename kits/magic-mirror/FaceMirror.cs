using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>
/// A mirror that follows the child's face. Where there is no camera somebody drawn looks out of it, and the face is known just so.
/// </summary>
public sealed class FaceMirror : Component
{
    /// <summary>Above the mirror and all that a face wears.</summary>
    private const int ButtonOrder = 380;

    /// <summary>So many times a second a face comes where it was seen last.</summary>
    private const float Quickness = 30;

    private const float OtherCameraAside = 135, PortraitScale = 0.3f;

    public LiveCameraManager.LiveCameraManager liveCameraManager = null!;

    /// <summary>Whom one sees without a camera: as large as the mirror. What hangs below it is seen only then, too.</summary>
    public Picture drawnFace = null!;
    public SpriteRenderer drawnFaceImage = null!;

    /// <summary>Where the face belongs; seen while none is.</summary>
    public Node guideLineImage = null!;

    /// <summary>The key of what is said when nobody is seen any more.</summary>
    public string lostNarration = "";

    /// <summary>How long it waits before it says so.</summary>
    public float patience = 10;

    /// <summary>How far a face may turn, nod or lean, in degrees, before it doesn't count any more.</summary>
    public float mostTurned = 30;

    private PlavoCamFaceRecognizer? _recognizer;
    private PlavoImageAnalysisData? _shown;
    private float _secondsWithoutFace;
    private bool _isOpen;

    /// <summary>The face, as long as all of it is seen, and well enough.</summary>
    public PlavoImageAnalysisData? Face { get; private set; }

    /// <summary>How large a pixel of the face's picture is in the mirror.</summary>
    public float UnitsPerPixel { get; private set; } = 1;

    /// <summary>Whether the child itself is seen.</summary>
    public bool HasCamera => liveCameraManager.Available;

    /// <param name="parent">What it hangs on.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="portrait">Who is seen in it where there is no camera.</param>
    /// <param name="order">What is worn lies above it.</param>
    /// <param name="hasLamps">Whether lamps shine around it, as behind a stage.</param>
    public static FaceMirror Add(Node parent, Vector2 at, Picture portrait, int order, bool hasLamps = false)
    {
        var node = new Node("mirror", parent) { LocalPosition = new(at, 0) };
        node.Picture(MirrorLook.Frame(hasLamps), Vector2.Zero, order: order - 1);
        var camera = node.Mirror(MirrorLook.Glass, default, order);
        var drawn = MirrorLook.Portrait(portrait);
        var drawnImage = camera.Node.Picture(drawn, Vector2.Zero, MirrorLook.Size.Y);
        drawnImage.Masking = Masking.Inside;
        var guide = node.Picture(MirrorLook.Guide, Vector2.Zero, order: order + 1).Node;
        guide.IsSwitchedOn = false;
        OtherCameraButton.Add(node, camera, new((MirrorLook.Size.X / 2) + OtherCameraAside, 0), order + ButtonOrder);
        return node.Add<FaceMirror>(mirror =>
            (mirror.liveCameraManager, mirror.drawnFace, mirror.drawnFaceImage, mirror.guideLineImage) = (camera, drawn, drawnImage, guide));
    }

    /// <summary>Looks; ends when somebody is seen in it.</summary>
    /// <param name="permission">Whether it may see. A lecture can ask before.</param>
    public async Task Open(CameraPermissionChecker permission)
    {
        if (FaceFinder.CanLook)
        {
            await liveCameraManager.InitializeAsync(permission);
            await liveCameraManager.Play();
        }
        // Nobody is judged by how they looked the last time.
        (_isOpen, _shown, Face) = (true, null, null);
        drawnFaceImage.Node.IsSwitchedOn = !HasCamera;
        if (HasCamera)
        {
            _recognizer ??= new(liveCameraManager);
            _recognizer.StartRecognition();
            return;
        }
        using var portrait = drawnFace.ToTexture(PortraitScale);
        // Not every drawn face is found.
        See((FaceFinder.CanLook ? PlavoImageAnalysisData.Find(portrait, PortraitScale) : null) ?? MirrorLook.DrawnFace, 1);
    }

    public void Close()
    {
        _isOpen = false;
        _recognizer?.StopRecognition();
        liveCameraManager.Stop();
    }

    /// <summary>The middle between some points of the face, seen from the middle of the mirror.</summary>
    public Vector2? PlaceOf(params IReadOnlyList<int> points) => Face is null ? null : FaceRecognition_Define.GetCenter(Face, points) * UnitsPerPixel;

    protected override void OnUpdate()
    {
        if (!_isOpen)
            return;
        if (HasCamera)
            See(GoOn(_recognizer!.ReactiveRecentImageAnalysisData.CurrentValue), 1 / liveCameraManager.displayImage.Sprite?.PixelsPerUnit ?? 1);
        if (Face is not null || Interact.Above(Node) is not { CanInteractAndNotInteracting: true })
            _secondsWithoutFace = 0;
        else if ((_secondsWithoutFace += Game.Clock.Step) > patience && !SoundManager.Instance.IsPlayingNar)
        {
            _secondsWithoutFace = 0;
            SoundLoader.PlayFromKey(lostNarration);
        }
    }

    protected override void OnDestroy() => _recognizer?.Dispose();

    /// <summary>Between two answers the face is on its way, so that what it wears glides along.</summary>
    private PlavoImageAnalysisData? GoOn(PlavoImageAnalysisData? latest) =>
        _shown = _shown is null || latest is null ? latest : FaceRecognition_Define.Lerp(_shown, latest, Game.Clock.Step * Quickness);

    private void See(PlavoImageAnalysisData? face, float unitsPerPixel)
    {
        UnitsPerPixel = unitsPerPixel;
        Face = face is { Face.eulerAngle: { } angle } && MathF.Max(MathF.Max(MathF.Abs(angle.x), MathF.Abs(angle.y)), MathF.Abs(angle.z)) <= mostTurned
            && face.CheckContainsRect(Rect.Around(Vector2.Zero, liveCameraManager.size / unitsPerPixel)) ? face : null;
        guideLineImage.IsSwitchedOn = Face is null;
    }
}
