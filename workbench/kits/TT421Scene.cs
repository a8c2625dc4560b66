/*
 * Shows an icon button and a set of camera buttons, each with stage buttons that call its methods.
 * The icon button is put together from a canvas group and three images, which are assigned before
 * Init hands it its sprites. The camera buttons are ordinary tool buttons, entered in the
 * controller's dictionary by type, through which they are later hidden, shown or locked.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT421Scene : KitScene
{
    private const float Size = 320, Seconds = 1.5f;

    /// <summary>
    /// The radius is 320 / 2 - 14 = 146, so half of the 24 wide stroke ends at 158, just inside the
    /// picture's edge at 160.
    /// </summary>
    private static readonly Picture s_ring = Picture.Draw("ring", Size, Size, static p => p.Stroke(Shape.Circle(default, (Size / 2) - 14), Color.White, 24));

    public override string Title => "Buttons: icons that fill up and swell, and those of a camera";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("BaseIconBtn", ShowIcon),
        ("PlavoButtonController", ShowCameraButtons),
    ];

    private static void ShowIcon(KitStage stage)
    {
        var box = stage.Board.Box("Icon button").Place(Corner.Middle, size: new(Size));
        var own = box.Node.Add<BaseIconBtn>(own =>
        {
            own.canvasGroup = box.Node.Add<CanvasGroup>();
            own.outLineBGImage = Part(Colors.Cream.Darker(0.2f));
            own.outLineFillImage = Part(Colors.Green);
            (own.outLineFillImage.FillFrom, own.outLineFillImage.FillAmount) = (FillFrom.Clock, 0);
            own.iconImage = Part(Color.White);
        });
        own.Init(0, new Sprite(Pictures.Get("camera")), new Sprite(s_ring));
        stage.Button("fill", () => own.FillOn(true, Seconds));
        stage.Button("empty", () => own.FillOn(false, Seconds));
        stage.Button("wants to be touched", () => own.ShowGuideSet(true));
        stage.Button("is content", () => own.ShowGuideSet(false));
        // The target depends on the present alpha: above 0.5 it fades to 0.3, otherwise to 1, so
        // presses alternate once a fade is over.
        stage.Button("fade", () => own.FadeOn(own.canvasGroup!.Alpha > 0.5f ? 0.3f : 1, Seconds));
        stage.Slide("height", -250, 250, 0, own.YPosSet);

        Image Part(Color color) => box.Panel(color).Place(Corner.Middle);
    }

    private static void ShowCameraButtons(KitStage stage)
    {
        var column = stage.Board.Column(12, "Camera buttons").Place(Corner.Middle);
        (column.FitsHeight, column.FillsAcross, column.Rect.Size) = (true, true, new(420, 0));
        var own = column.Node.Add<PlavoButtonController>();
        foreach (var type in Enum.GetValues<ECustomButtonType>())
        {
            // The entry is stored before the click observable of the same type is asked for.
            own.customButtonDictionary[type] = column.ToolButton($"{type}", static () => { }).Node.Get<Button>()!;
            // AddTo ties the subscription to the controller's life.
            own.GetCustomButtonClickObservable(type).Subscribe(_ => stage.Text = $"{type} was touched.").AddTo(own);
        }
        stage.Button("hide Capture", () => own.HideCustomButton(ECustomButtonType.Capture));
        stage.Button("show Capture", () => own.ShowCustomButton(ECustomButtonType.Capture));
        stage.Button("Retake may be touched or not", () => own.SetCustomButtonInteractable(ECustomButtonType.Retake, !own.customButtonDictionary[ECustomButtonType.Retake].Interactable));
    }
}
