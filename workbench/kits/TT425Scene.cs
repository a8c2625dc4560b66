/*
 * Shows units being dragged between two trays, with one piece for each way the vessel or canvas
 * can behave. Show builds the trays, fills the lower one with four units and returns the canvas,
 * the upper tray and the units; each piece then changes settings on these. Events of the units are
 * written to the stage's text.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT425Scene : KitScene
{
    private const float UnitSize = 130, Gap = 20;

    private static readonly Vector2 s_tray = new(700, 190);

    public override string Title => "Units that are dragged into vessels, and tell of it";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("the vessel keeps them", static stage => Show(stage)),
        ("the vessel sends them home", static stage => Show(stage).Vessel.AnimatedVessle = true),
        ("they change places", static stage => Show(stage).Vessel.dropOverUnit = DragVessel.DropOverUnitItems.switchUnitsPositions),
        ("a ghost shows the place", ShowGhost),
        ("several at once", ShowMany),
        ("images that trail behind", ShowImages),
    ];

    private static void ShowGhost(KitStage stage)
    {
        var (canvas, vessel, _) = Show(stage);
        vessel.dropOverUnit = DragVessel.DropOverUnitItems.dropInOnGhostPosition;
        // The ghost is as large as a unit, so it covers just the place that one would take.
        canvas.ghostUnit = canvas.canvasImages.Rect!.Panel(Colors.Ink.WithAlpha(0.15f), 20, "Ghost").Place(Corner.Middle, size: new(UnitSize)).Node;
        // Hidden at first, since nothing is being dragged yet.
        canvas.ghostUnit.IsSwitchedOn = false;
    }

    private static void ShowMany(KitStage stage)
    {
        var (canvas, _, _) = Show(stage);
        (canvas.enableMultipleSelection, canvas.multipleDragGrouping, canvas.groupingOffset) = (true, DragCanvas.MultipleDragGroupingItems.stair, new(30, 30));
        stage.Text = "With Ctrl held, touch several, and pull.";
    }

    private static void ShowImages(KitStage stage)
    {
        foreach (var unit in Show(stage).Units)
        {
            // The sprite is handed to the trailing image before the unit's own image turns clear.
            // That image is only made transparent, not disabled or removed, so the unit keeps its
            // component and its size in the tray.
            var own = unit.Node.Get<Image>()!;
            var image = stage.Board.Image(own.Sprite!).Place(Corner.Middle);
            image.KeepsShape = true;
            image.Node.Add<DragUnitImage>(image => image.dragUnit = unit);
            own.Color = Color.Clear;
        }
    }

    /// <summary>Two trays, one with all units. The upper one takes fruit only.</summary>
    private static (DragCanvas Canvas, DragVessel Vessel, DragUnit[] Units) Show(KitStage stage)
    {
        var canvas = UiNodes.Canvas("Units", parent: stage.Table);
        canvas.SortingLayer = SortingLayers.Object;
        // The upper tray lists the tags it takes, so the carrot with its tag vegetable is not
        // among them. The lower one goes by disabled tags, and none are named here.
        var (upper, lower) = (Tray(Colors.Green, 150), Tray(Colors.Wood, -150));
        (upper.dropInEnabledTags, upper.AnimatedVessle) = (["fruit"], false);
        (lower.dropInTagsRule, lower.AnimatedVessle) = (DragVessel.DropInTagsRuleItems.doNotDropInDisabledTags, false);
        // Four units of 130 with three gaps of 20 need 580, which fits the tray's width of 700.
        DragUnit[] units = [Unit("red apple", "fruit", 1), Unit("banana", "fruit", 2), Unit("carrot", "vegetable", 3), Unit("strawberry", "fruit", 4)];
        stage.Text = "The green tray takes fruit.";
        // The DragCanvas is added last, when the trays and units below it already exist.
        return (DragCanvas.Add(canvas), upper, units);

        DragVessel Tray(Color color, float y)
        {
            var tray = canvas.Panel(color.Lighter(0.6f), 40, "Tray").Place(Corner.Middle, new(0, y), s_tray);
            tray.Node.Add<LineLayout>(static line => line.Spacing = Gap);
            return tray.Node.Add<DragVessel>();
        }

        DragUnit Unit(string name, string tag, int order)
        {
            var image = lower.Node.Rect!.Image(new Sprite(Pictures.Get(name)));
            (image.KeepsShape, image.Rect.Size) = (true, new(UnitSize));
            var unit = image.Node.Add<DragUnit>(unit => (unit.tag, unit.orderIndex) = (tag, order));
            // Data of another type than Data<int> gives null, and then nothing follows the colon.
            unit.onEvent += (what, data) => stage.Text = $"{what}: {(data as Data<int>)?.value}";
            return unit;
        }
    }
}
