namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>
/// Somebody who hops helps to put two groups together and to split a whole, with a smaller number and a larger one. Whoever derives from it
/// says who that is, where, and with what.
/// </summary>
public abstract class HopsScene : JoiningScene
{
    private const float ThingSize = 84, HeroHeight = 220, TotalY = 345;
    private const int ThingOrder = 30, HeroOrder = 60;

    /// <summary>Where somebody stands beside a field, and how tall: what is further away is smaller.</summary>
    private static readonly (Vector2 Foot, float Height)[] s_beside = [(new(-800, 90), 150), (new(810, 60), 160), (new(-830, -350), 225), (new(825, -390), 235)];

    /// <summary>The smaller whole; the larger one is its neighbour.</summary>
    protected abstract int Smaller { get; }

    protected abstract SkeletonData Hero { get; }
    protected abstract Picture Thing { get; }

    /// <summary>Where the stages play, in turn, and what grows or stands there on both sides of a field.</summary>
    protected abstract (Backdrop Where, string Beside)[] Places { get; }

    /// <summary>The colour of what the things lie on.</summary>
    protected abstract Color Ground { get; }

    /// <summary>The colour of the land around it.</summary>
    protected virtual Color Land => Color.Rgb(0x8CCB62);

    /// <summary>The keys of what is said before adding, pulling, adding freely and cutting, and before doing both once more: the story, and the task.</summary>
    protected abstract (string Story, string Task)[] Lines { get; }

    /// <summary>The keys of how it is told what the two groups make, with the smaller and with the larger number.</summary>
    protected abstract string[] Results { get; }

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Smaller);

    public override IEnumerable<string> Sums => new[] { Smaller, Smaller + 1 }.SelectMany(static whole =>
        Enumerable.Range(0, whole + 1).SelectMany(first => new[] { $"{first} + {whole - first} = {whole}", $"{whole} = {first} + {whole - first}" }));

    protected override void Build()
    {
        var scene = Begin(Ground.Lighter(0.4f));
        var places = 0;
        int[] numbers = [Smaller, Smaller + 1];
        foreach (var whole in numbers)
        {
            Stage<AddStage>(0, whole, stage => Add(stage, [whole / 2, whole - (whole / 2)]));
            Stage<PullStage>(1, whole, Pull);
        }
        // Who chooses sees that a number can be split in more than one way.
        foreach (var whole in numbers)
            foreach (var lines in new[] { 2, 4 })
            {
                // Both groups get something.
                Stage<AddStage>(lines, whole, stage => Add(stage, [whole - 1, whole - 1]));
                Stage<CutStage>(lines + 1, whole, stage =>
                {
                    Cut(stage);
                    stage.last = lines == 2 ? Hops_SoundKey.ManyWays : Hops_SoundKey.WellSplit;
                });
            }

        void Stage<T>(int lines, int whole, Action<T> furnish) where T : GroupsStage, new()
        {
            var (where, beside) = Places[places++ % Places.Length];
            scene.Stage<T>(stage =>
            {
                (stage.whole, stage.story, stage.task) = (whole, Lines[lines].Story, Lines[lines].Task);
                // Who pulls once more knows how.
                (stage.isNew, stage.tellsFirst) = (whole == Smaller || lines != 1, true);
                where.AddTo(stage.Node);
                AddLand(stage.Node, Pictures.Get(beside));
                furnish(stage);
            });
        }
    }

    private void Add(AddStage stage, int[] room)
    {
        const float Side = 345, FieldY = 95;
        AddTags(stage, tagY: -165, Side);
        (stage.room, stage.isInTurn) = (room, room.Sum() == stage.whole);
        // Who has done this before is told sooner.
        (stage.totalAfter, stage.calls) = (stage.isInTurn && stage.whole > Smaller ? 1 : 2, [Hops_SoundKey.Red, Hops_SoundKey.Green]);
        if (stage.isInTurn)
            (stage.result, stage.beats) = (Results[stage.whole - Smaller], [1, 1, 1]);
        stage.Node.Figure(Hero, new(0, -440), height: HeroHeight, order: HeroOrder);
        var sides = new[] { -Side, Side };
        if (stage.isInTurn)
        {
            foreach (var x in sides)
                stage.Node.Picture(Field(640, 350), new(x, FieldY), 350, TableOrder);
            stage.things = [.. sides.Select((x, i) => Things(stage, Thing, Arrange.Rows(room[i], 2, new(118, 120)), new(x, FieldY), 100))];
        }
        else
        {
            // All come into one row, and their colour tells to which group they belong.
            stage.Node.Picture(Field(1340, 350), new(0, FieldY), 350, TableOrder);
            stage.row = [.. Arrange.Rows(stage.whole, 2, new(125, 140)).Select(static at => at + new Vector2(0, FieldY))];
            stage.things = [.. room.Select((count, i) => Things(stage, OnDisc(PartColors[i]), new Vector2[count], default, 112))];
        }
        stage.buttons = [.. sides.Select((x, i) => AddButton(stage.Node, Thing, PartColors[i], new(x, -355)))];
    }

    private void Pull(PullStage stage)
    {
        AddTags(stage, tagY: -210, 470);
        stage.field = stage.Node.Picture(Field(1340, 400), new(0, 70), 400, TableOrder).Node;
        stage.first = stage.whole / 2;
        var sides = new[] { (Count: stage.first, X: -420f), (Count: stage.whole - stage.first, X: 420f) };
        stage.things = [.. sides.SelectMany(side => Things(stage, Thing, Arrange.Rows(side.Count, 3, new(98, 100)), new(side.X, 70), ThingSize))];
        stage.middle = [.. Arrange.Rows(stage.whole, 3, new(92, 100)).Select(static at => at + new Vector2(0, 70))];
        foreach (var (i, tag) in stage.tags.Index())
            tag.Show(sides[i].Count);
        (stage.result, stage.beats) = (Results[stage.whole - Smaller], [1, 1, 2]);
        var way = PullStage.WayBack;
        stage.arrow = stage.Node.Picture(s_arrow, new Vector2(0, -330 + (HeroHeight / 2)) + (way * 0.8f), order: PartOrder).Node;
        stage.arrow.LocalAngles = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        stage.helper = AddHero(stage, new(0, -330));
        stage.hero = Taken(stage.helper);
    }

    private void Cut(CutStage stage)
    {
        AddTags(stage, tagY: -250, 470);
        stage.field = stage.Node.Picture(Field(1240, 400), new(0, 0), 400, TableOrder).Node;
        stage.things = Things(stage, Thing, Arrange.Rows(stage.whole, 3, new(140, 115)), default, ThingSize);
        stage.places = [.. Arrange.Row(4, 270).Select(at =>
        {
            var dot = stage.Node.Picture(RoundButton(Colors.Yellow), at + new Vector2(0, 235), 110, PartOrder).Node;
            dot.Area(new(200, 150));
            return dot.Add<DropPlace>(static place => place.Swelling = 1.2f);
        })];
        // The hand shows the way to the first of them: this one leads right through the things.
        stage.places[1].Node.SiblingIndex = 0;
        stage.line = stage.Node.Picture(s_line, default, 14, PartOrder - 5).Node;
        var start = new Vector2(0, -400);
        stage.Node.Picture(s_end, start, order: PartOrder - 6);
        stage.helper = stage.hero = AddHero(stage, start);
        // Whoever takes the hero takes the line, too.
        stage.end = Taken(stage.Node.Picture(s_end, start, order: PartOrder - 4).Node);
    }

    private void AddLand(Node stage, Picture beside)
    {
        var land = Hill(Land);
        stage.Picture(land, new(0, -540 + (land.Size.Y / 2)), order: 1);
        foreach (var (foot, height) in s_beside)
        {
            stage.Picture(s_shadow, foot, height / 5, order: 2);
            stage.Picture(beside, beside.Standing(foot, height), height, order: 3);
        }
    }

    private void AddTags(GroupsStage stage, float tagY, float side)
    {
        stage.tags = [CountTag.Add(stage.Node, Thing, new(-side, tagY), TrayOrder), CountTag.Add(stage.Node, Thing, new(side, tagY), TrayOrder)];
        stage.total = CountTag.Add(stage.Node, null, new(0, TotalY), TrayOrder);
    }

    private Node AddHero(GroupsStage stage, Vector2 feet) => stage.Node.Figure(Hero, feet, height: HeroHeight, order: HeroOrder).Node;

    /// <summary>It is taken where the hero stands.</summary>
    private static LoosePiece Taken(Node node)
    {
        node.Area(new(200, HeroHeight + 20), new(0, HeroHeight / 2));
        return node.Add<LoosePiece>();
    }

    private static Node[] Things(GroupsStage stage, Picture thing, Vector2[] places, Vector2 middle, float size) =>
        [.. places.Select(at => stage.Node.Picture(thing, middle + at, size, ThingOrder).Node)];

    private Picture OnDisc(Color color) => Picture.Draw($"{Thing.Name} on a disc {color}", 112, 112, p =>
    {
        p.Fill(Shape.Circle(default, 55), color);
        p.Fill(Shape.Circle(default, 46), color.Lighter(0.6f));
        p.Draw(Thing, Rect.Around(default, Thing.Size * 74 / Thing.Size.Y));
    });

    private Picture Field(float width, float height) => Picture.Draw($"field {width} {height} {Ground}", width, height, p =>
    {
        p.Solid(Craft.Box(0, 0, width - 12, height - 12, 120), Ground, 12);
        p.Fill(Craft.Box(0, 4, width - 50, height - 50, 100), Ground.Lighter(0.25f));
    });

    /// <summary>Land that rises far enough for a whole field to lie on it.</summary>
    private static Picture Hill(Color color) => Picture.Draw($"land below a field {color}", 2400, 880, p =>
    {
        var hill = Shape.Draw(static o => o.Move(-1200, -440).Line(-1200, 340).Curve(-600, 436, 600, 436, 1200, 340).Line(1200, -440).Close());
        p.Fill(hill, color.Lighter(0.3f));
        p.Fill(hill.Move(0, -14), color);
        for (var i = 0; i < 26; i++)
        {
            var (x, y) = (-1150 + (i * 92), -410 + (i * 157 % 720));
            p.Stroke(Shape.Draw(o => o.Move(x - 12, y + 18).Line(x, y).Line(x + 3, y + 24)), color.Darker(0.1f), 6);
        }
    });

    private static readonly Picture s_shadow = Picture.Draw("shadow beside a field", 200, 50, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(196, 46))), Colors.Shadow));

    private static readonly Picture s_arrow = Picture.Draw("arrow on the ground", 240, 120, static p =>
        p.Solid(Shape.Draw(static o => o.Move(-110, 20).Line(30, 20).Line(30, 52).Line(112, 0).Line(30, -52).Line(30, -20).Line(-110, -20).Close()), Colors.Yellow, 8));

    private static readonly Picture s_end = Picture.Draw("end of a line", 64, 64, static p => p.Solid(Shape.Circle(default, 30), Colors.Red, 8));

    private static readonly Picture s_line = Picture.Draw("line of a hop", 1, 14, static p => p.Fill(Shape.Box(new(-0.5f, -7, 1, 14)), Colors.Red));
}
