/*
 * Lets the child choose an amount of fuel on a panel that Add builds switched off. Open shows it
 * with the start button, and AskAmount then swaps that for the slider, the bars and the number.
 * Each change of the slider is stored in OilStep and drawn by Write, while OnUpdate holds the
 * spoken remark back until release. The caller waits for OkButton and then reads OilStep.
 */
namespace Tovana.Contents.Exp.E1261;

/// <summary>The screen of the pump from near. A slider says how much fuel there shall be, in steps of twenty litres.</summary>
public sealed class PumpScreen : Component, IKnowsNextMoves
{
    private const float SliderWidth = 700, HandleSize = 84, Foot = -130, SliderY = -230, GoodAmount = 3;
    private const int Order = 70;

    /// <summary>
    /// Both arrays are indexed by OilStep, with 0 for nothing chosen. Six entries serve steps 0 to
    /// 5, so a greater BusTank.Steps needs more of them.
    /// </summary>
    private static readonly string[] s_tones = ["", E1261_SoundKey.Gage1, E1261_SoundKey.Gage2, E1261_SoundKey.Gage3, E1261_SoundKey.Gage4, E1261_SoundKey.Gage5];
    private static readonly string[] s_remarks = ["", E1261_SoundKey.Litres20, E1261_SoundKey.Litres40, E1261_SoundKey.Litres60, E1261_SoundKey.Litres80, E1261_SoundKey.Litres100];

    private Slider _gaugeSlider = null!;
    private FuelGauge _gauge = null!;
    private TextRenderer _number = null!;
    private Node _amount = null!;
    private bool _isMoved;

    /// <summary>Begins, and says that the amount is right.</summary>
    public Node StartButton { get; private set; } = null!;
    public Node OkButton { get; private set; } = null!;

    public int OilStep { get; private set; }

    /// <summary>
    /// Looked up anew at each use. Without one the slider is locked and no next move is offered.
    /// </summary>
    private Interact? Gate => Interact.Above(Node);

    public static PumpScreen Add(Node stage, Vector2 at)
    {
        var node = new Node("screen of the pump", stage, active: false) { LocalPosition = new(at, 0) };
        node.Picture(PetrolStation.Screen, default, order: Order);
        return node.Add<PumpScreen>(screen =>
        {
            screen.StartButton = Button(Symbol.Play, default, 260);
            var amount = screen._amount = new Node("amount", node, active: false);
            screen._number = amount.Words("", new(-70, 235), 150, Colors.Ink, Order + 2);
            var way = SliderWidth - HandleSize;
            // The bars stand where the handle stops. With 5 steps the way is 616, so the first is
            // at -308 + 123.2 = -184.8 and the last at 308. Places count from 1, but heights from
            // 0: 90, 130, 170 and so on.
            screen._gauge = FuelGauge.Add(amount, Enumerable.Range(1, BusTank.Steps).Select(i => new Vector2((-way / 2) + (way * i / BusTank.Steps), Foot)), static i => 90 + (i * 40), Order + 1);
            var canvas = UiNodes.Canvas("slider", order: Order + 3, parent: amount);
            canvas.SortingLayer = SortingLayers.Object;
            // Here the place includes the panel's own, while bars, number and buttons are placed
            // relative to their parent node.
            screen._gaugeSlider = canvas.Slider(Colors.Orange).Place(new(0.5f), at + new Vector2(0, SliderY), new(SliderWidth, 120));
            (screen._gaugeSlider.Max, screen._gaugeSlider.WholeNumbers) = (BusTank.Steps, true);
            screen.OkButton = Button(Symbol.Check, new(300, 235), 150);
        });

        Node Button(Symbol symbol, Vector2 place, float size)
        {
            // Buttons hang on the panel and not on the amount, so switching the amount on doesn't
            // show OkButton; Write does that.
            var button = node.Picture(Things.Button(symbol, Colors.Green, size), place, order: Order + 4).Node;
            button.Area(new(size));
            button.IsSwitchedOn = false;
            return button;
        }
    }

    public void Open()
    {
        Node.IsSwitchedOn = StartButton.IsSwitchedOn = true;
        Node.PopUp();
        StartButton.Pulse(1.12f, 0.8f, times: 3);
    }

    /// <summary>Shows the slider. Nothing is chosen yet.</summary>
    public void AskAmount()
    {
        StartButton.IsSwitchedOn = false;
        _amount.IsSwitchedOn = true;
        Write();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!_amount.IsActive || Gate is not { CanInteractAndNotInteracting: true })
            return [];
        var (handle, step) = (_gaugeSlider.Handle!.Node, (SliderWidth - HandleSize) / BusTank.Steps);
        // With 5 steps the drag is 3 * 123.2 = 369.6 to the right, counted from where the handle
        // is when the move asks.
        return OilStep > 0 ? [new Move.Tap(OkButton)] : [new Move.Drag(handle, () => handle.Position + new Vector3(GoodAmount * step, 0, 0))];
    }

    protected override void OnCreate() => _gaugeSlider.Changes.Subscribe(OnSliderChanged).AddTo(this);

    protected override void OnUpdate()
    {
        _gaugeSlider.Interactable = Gate is { CanInteract: true };
        // A drag over 1, 2 and 3 plays a tone for each, but only the remark for 3.
        if (!_isMoved || Game.Input.IsDown())
            return;
        // What is told about an amount waits until the child has let go.
        _isMoved = false;
        SoundLoader.StopNarration();
        SoundLoader.PlayFromKey(s_remarks[OilStep]);
    }

    private void OnSliderChanged(float value)
    {
        (OilStep, _isMoved) = ((int)value, true);
        Gate?.ClickInteraction();
        SoundLoader.PlaySfxFromKey(s_tones[OilStep]);
        Write();
    }

    private void Write()
    {
        _number.Text = $"{OilStep * BusTank.LitresPerStep} L";
        _gauge.Show(OilStep);
        // Checked before the switch below, so the button pops up only when it appears. Back at 0
        // it goes away, and nothing can't be confirmed.
        if (OilStep > 0 && !OkButton.IsSwitchedOn)
            OkButton.PopUp();
        OkButton.IsSwitchedOn = OilStep > 0;
    }
}
