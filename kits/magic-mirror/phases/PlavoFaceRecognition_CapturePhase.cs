using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>The child looks at its photo, and keeps it or takes another one.</summary>
public sealed class PlavoFaceRecognition_CapturePhase : PlavoFaceRecognition_Phase
{
    private const float PhotoHeight = 640;

    public FramedPhoto photo = null!;
    public ClickableObject confirmButton = null!, retakeButton = null!;

    /// <summary>Says what the two buttons do.</summary>
    public string narration = "";

    public override IEnumerable<Move> NextMoves() => [new Move.Tap(confirmButton.Node)];

    protected override void OnCreate()
    {
        Bind(confirmButton, () =>
        {
            Stage.Hit();
            Share.PhotoSaveWorker.SaveImageToPhotoApp().Forget();
            Stage.CompleteStage();
        });
        Bind(retakeButton, () => GoTo(PlavoFaceRecognition_Stage.EPhase.Recognition));
    }

    protected override void OnFirstEnter(object? data) => Show();

    protected override void OnNotFirstEnter(object? data) => Show();

    private void Show()
    {
        photo.Show(Share.captureTexture!, PhotoHeight);
        Stage.GiveTask(narration);
    }

    private void Bind(ClickableObject button, Action call)
    {
        button.ClickPredicate += (_, _) => Stage.Interact is { CanInteractAndNotInteracting: true };
        button.OnClick += (_, _) =>
        {
            Stage.Interact!.ClickInteraction();
            Stage.Interact.CanInteract = false;
            SoundLoader.PlayFromKey(MagicMirror_SoundKey.c0262_01_waterpop);
            call();
        };
    }
}
