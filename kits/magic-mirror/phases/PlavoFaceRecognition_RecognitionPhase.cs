using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>
/// A mirror in which the child's face wears glasses and the like. Where there is no camera somebody else looks out of it, and can be dressed
/// up just so.
/// </summary>
public sealed class PlavoFaceRecognition_RecognitionPhase : PlavoFaceRecognition_Phase
{
    private const float FlashSeconds = 0.2f, SecondsWithoutFace = 10, MostTurned = 30, Corners = 60;

    public LiveCameraManager.LiveCameraManager liveCameraManager = null!;
    public PlavoFaceRecognition_ARItemController arItemController = null!;

    /// <summary>Whom one sees without a camera: as large as the mirror.</summary>
    public Picture drawnFace = null!;
    public SpriteRenderer drawnFaceImage = null!;

    /// <summary>Where the face belongs; seen while none is.</summary>
    public Node guideLineImage = null!;

    /// <summary>Says what to do; where to look, and that nobody is seen any more; who is there in place of the child.</summary>
    public string taskNarration = "", lookNarration = "", lostNarration = "", drawnNarration = "";

    /// <summary>Whether the mirror may see. A lecture can ask before the game.</summary>
    public CameraPermissionChecker permission = new();

    private PlavoCamFaceRecognizer? _recognizer;
    private float _secondsWithoutFace;

    /// <summary>The face that is seen well enough to be dressed.</summary>
    public PlavoImageAnalysisData? Face { get; private set; }

    private bool AvailableCamera => liveCameraManager.Available && FaceFinder.CanLook;

    public override IEnumerable<Move> NextMoves() => arItemController.NextMoves();

    /// <summary>Takes the photo.</summary>
    public override void OnConfirmButtonClick()
    {
        Stage.Interact!.CanInteract = false;
        Share.TakePhoto(CameraUtils.CaptureArea(Game.Screen.MainCamera!, liveCameraManager.Node, liveCameraManager.size - new Vector2(Corners)));
        SoundLoader.PlayFromKey(MagicMirror_SoundKey.c0363_08_shutter);
        Share.canvasFader.FadeInOut(FlashSeconds, () => GoTo(PlavoFaceRecognition_Stage.EPhase.Capture));
    }

    protected override void OnFirstEnter(object? data) => Begin().Forget();

    protected override void OnNotFirstEnter(object? data)
    {
        Share.patternTextureManager.Refresh();
        Look().Forget();
        Stage.OpenTurn();
    }

    protected override void OnExit()
    {
        _recognizer?.StopRecognition();
        liveCameraManager.Stop();
        arItemController.ClosePanels();
        base.OnExit();
    }

    protected override void OnUpdate()
    {
        if (_recognizer is not null)
            Wear(_recognizer.ReactiveRecentImageAnalysisData.CurrentValue, 1 / liveCameraManager.displayImage.Sprite?.PixelsPerUnit ?? 1);
        if (Face is not null || Stage.Interact is not { CanInteractAndNotInteracting: true })
            _secondsWithoutFace = 0;
        else if ((_secondsWithoutFace += Game.Clock.Step) > SecondsWithoutFace)
        {
            _secondsWithoutFace = 0;
            SoundLoader.PlayFromKey(lostNarration);
        }
    }

    protected override void OnDestroy()
    {
        _recognizer?.Dispose();
        base.OnDestroy();
    }

    private async Task Begin()
    {
        Share.patternTextureManager.Refresh();
        await liveCameraManager.InitializeAsync(permission);
        await Look();
        await Say(AvailableCamera ? lookNarration : drawnNarration);
        await Say(taskNarration);
        Stage.OpenTurn();
    }

    private async Task Look()
    {
        await liveCameraManager.Play();
        drawnFaceImage.Node.IsSwitchedOn = !AvailableCamera;
        if (AvailableCamera)
        {
            _recognizer ??= new(liveCameraManager);
            _recognizer.StartRecognition();
        }
        else if (Face is null)
        {
            using var portrait = drawnFace.ToTexture(0.3f);
            Wear(FaceFinder.CanLook ? PlavoImageAnalysisData.Find(portrait, 0.3f) : MagicMirrorScene.DrawnFace, 1);
        }
    }

    /// <summary>Only a face that looks into the mirror, and wholly, can be dressed.</summary>
    private void Wear(PlavoImageAnalysisData? face, float unitsPerPixel)
    {
        Face = face is { Face.eulerAngle: { } angle } && MathF.Max(MathF.Max(MathF.Abs(angle.x), MathF.Abs(angle.y)), MathF.Abs(angle.z)) <= MostTurned
            && face.CheckContainsRect(Rect.Around(Vector2.Zero, liveCameraManager.size / unitsPerPixel)) ? face : null;
        guideLineImage.IsSwitchedOn = Face is null;
        arItemController.Follow(Face, unitsPerPixel);
    }
}
