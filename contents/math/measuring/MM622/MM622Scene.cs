using Tovana.Contents.Math.MM622.Scripts;

namespace Tovana.Contents.Math.MM622;

/// <summary>How long is it? Pencils are measured with erasers, lines with hands, and two vegetables with a ruler after they have grown.</summary>
[SoundsOf(typeof(GardenHelp))]
public sealed class MM622Scene : Lecture
{
    private const float UpperY = 250, LowerY = -10, ItemsY = -415, Field = -290, PlantAt = 330, PlantSize = 1.25f, BoardTop = -315, PencilThickness = 78;

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 6);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7B7A3));
        scene.Stage<MM622_UnitStage>(static stage =>
        {
            const float Eraser = 170;
            Backdrops.Table.AddTo(stage.Node);
            Line(stage, Things.Pencil(5 * Eraser, Colors.Red, thickness: PencilThickness), UpperY, 5, MM622_SoundKey.Stage1_Narration4);
            Line(stage, Things.Pencil(3 * Eraser, Colors.Blue, thickness: PencilThickness), LowerY, 3, MM622_SoundKey.Stage1_Narration5);
            stage.slant = 12;
            stage.items = Items(stage.Node, "eraser", Rubber.Draw(Eraser - 4, 76), 8);
            (stage.greeting, stage.opening) = (MM622_SoundKey.Stage1_Narration1, MM622_SoundKey.Stage1_Narration2);
            (stage.task, stage.full) = (MM622_SoundKey.Stage1_Narration3, MM622_SoundKey.Stage1_Narration6);
            (stage.comparison, stage.closing) = (MM622_SoundKey.Stage1_Narration7, MM622_SoundKey.Stage1_Narration8);
        });
        scene.Stage<MM622_UnitStage>(static stage =>
        {
            const float Hand = 130;
            Backdrops.PaintingDesk.AddTo(stage.Node);
            Line(stage, Stroke(4 * Hand, Colors.Orange), UpperY, 4, MM622_SoundKey.Stage2_Narration4);
            Line(stage, Stroke(6 * Hand, Colors.Green), LowerY, 6, MM622_SoundKey.Stage2_Narration5);
            stage.items = Items(stage.Node, "hand", Pictures.Get("raised hand"), 10, 170);
            (stage.greeting, stage.opening) = (MM622_SoundKey.Stage2_Narration1, MM622_SoundKey.Stage2_Narration2);
            (stage.task, stage.full) = (MM622_SoundKey.Stage2_Narration3, MM622_SoundKey.Stage2_Narration6);
            (stage.comparison, stage.closing) = (MM622_SoundKey.Stage2_Narration7, MM622_SoundKey.Stage2_Narration8);
        });
        scene.Stage<MM622_PlantStage>(static stage =>
        {
            stage.garden = new("garden", stage.Node);
            Backdrops.Garden.In(Season.Summer).AddTo(stage.garden);
            (stage.first, stage.second) = (Plant(stage.garden, GardenPlants.Cucumber, -PlantAt, static length => Things.Cucumber(length, thickness: 64)), Plant(stage.garden, GardenPlants.Eggplant, PlantAt, static length => Things.Eggplant(length, thickness: 76)));
            stage.cloud = RainCloud.Add(stage.garden, new(0, 380), Field);
            stage.board = new("board", stage.garden) { LocalPosition = new(0, BoardTop - Tabletop.Edge, 0) };
            stage.board.AddTabletop(Colors.Wood.Sunny(0.25f), order: 60);
            (HelpKind Kind, int Look)[] kinds = [(HelpKind.Water, 0), (HelpKind.Sun, 0), (HelpKind.PlantFood, 0), (HelpKind.Water, 2), (HelpKind.PlantFood, 1)];
            stage.helps = [.. kinds.Zip(Arrange.Row(kinds.Length, 210), (kind, at) => GardenHelp.Add(stage.board, kind.Kind, kind.Look, at + new Vector2(0, -190), order: 65))];
            stage.basket = MM622_Basket.Add(stage.Node);
            (stage.task, stage.measure) = (MM622_SoundKey.Stage3_Narration3, MM622_SoundKey.Stage3_Narration6);
        });
    }

    /// <summary>Something to measure, with room below it for what it is measured with.</summary>
    private static void Line(MM622_UnitStage stage, Picture picture, float y, int length, string measured)
    {
        const float Start = -420, Below = 92;
        var unit = picture.Size.X / length;
        var thing = stage.Node.Picture(picture, new(Start + (picture.Size.X / 2), y), order: 10).Node;
        var row = new Node("row below it", stage.Node) { LocalPosition = new(Start, y - Below, 0) };
        row.Area(new(picture.Size.X, 220), new(picture.Size.X / 2, 30));
        var blank = row.Picture(Things.Slot(unit - 8, 84), new(unit / 2, 0), 84, order: 9).Node;
        var place = row.Add<DropPlace>(own => (own.Room, own.Spot) = (length + 1, i => new((i + 0.5f) * unit, 0)));
        stage.lines = [.. stage.lines, row.Add<MM622_Line>(own => (own.thing, own.place, own.blank, own.length, own.measured) = (thing, place, blank, length, measured))];
    }

    private static LoosePiece[] Items(Node stage, string name, Picture picture, int count, float height = 0) =>
    [
        .. Enumerable.Range(0, count).Select(_ =>
        {
            var node = stage.Picture(picture, new(0, ItemsY), height > 0 ? height : picture.Size.Y, order: 20).Node;
            node.Name = name;
            node.Area(new(170, 130));
            BrightEdge.Add(node);
            return node.Add<LoosePiece>();
        }),
    ];

    private static MM622_Plant Plant(Node garden, PlantKind kind, float x, Func<float, Picture> crop)
    {
        garden.Picture(Things.GardenBed(460, 110), new(x, Field + 22), 110, order: 5);
        var plant = garden.Plant(kind, new(x, Field + 28), 1, size: PlantSize, order: 10);
        return plant.Node.Add<MM622_Plant>(own =>
        {
            (own.size, own.crop) = (PlantSize, crop);
            own.spot = PlantSpot.Add(garden, plant, _ => own.Length, new(600, 660));
        });
    }

    /// <summary>A line drawn with a thick crayon.</summary>
    private static Picture Stroke(float length, Color color) => Picture.Draw($"line {length}", length, 30, p => p.Fill(Craft.Box(0, 0, length, 22, 11), color));
}
