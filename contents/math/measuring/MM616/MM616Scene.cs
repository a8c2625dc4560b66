using Tovana.Contents.Math.MM616.Scripts;

namespace Tovana.Contents.Math.MM616;

/// <summary>Two things stand side by side, and each gets the word that tells how it is: long and short, high and low, heavy and light.</summary>
public sealed class MM616Scene : Lecture
{
    /// <summary>How far the things and their words are from the middle, and how high the things stand.</summary>
    private const float Side = 330, Top = -10;
    private const float SlotY = -133, WordsY = -405, Apart = 345;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9C8F5));
        foreach (var round in s_rounds)
            scene.Stage<MM616_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.Node.AddTabletop(round.Table, order: 1);
                stage.Node.Picture(s_podium, new(0, Top - (s_podium.Size.Y / 2)), order: 2);
                stage.things = round.Things(stage.Node);
                stage.dropBox = [Slot(stage.Node, -Side), Slot(stage.Node, Side)];
                stage.panelArr = [.. Arrange.Row(3, Apart).Select((at, i) => Panel(stage.Node, round.Words[i], new(at.X, WordsY), i))];
                (stage.opening, stage.task, stage.reasons, stage.closing) = (round.Opening, round.Task, round.Reasons, round.Closing);
                (stage.paticleCorrect, stage.paticleStageClear) = (stage.Node.Effect(Particles.Clear, order: 60), stage.Node.Effect(Particles.Confetti, order: 61));
            });
    }

    private static DropPlace Slot(Node parent, float x)
    {
        var slot = Things.Slot(MM616_Words.Word.CardWidth, MM616_Words.Word.CardHeight);
        var node = parent.Picture(slot, new(x, SlotY), order: 3).Node;
        node.Area(new(MM616_Words.Word.CardWidth, MM616_Words.Word.CardHeight));
        return node.Add<DropPlace>();
    }

    private static MM616_Panel Panel(Node parent, MM616_Words.Word word, Vector2 at, int index)
    {
        var card = word.Card();
        var node = parent.Picture(card, at, order: 20).Node;
        node.Name = word.Text;
        node.Area(new(MM616_Words.Word.CardWidth, MM616_Words.Word.CardHeight));
        BrightEdge.Add(node);
        return node.Add<MM616_Panel>(own => (own.index, own.word) = (index, word.Key));
    }

    /// <summary>Two things, the two words that fit and one that doesn't.</summary>
    private sealed record Round(Backdrop Place, Color Table, Func<Node, Node[]> Things, MM616_Words.Word[] Words, string Opening, string Task, string[] Reasons, string Closing);

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Classroom, Colors.Wood, Pencils, [MM616_Words.Long, MM616_Words.Short, MM616_Words.Full],
            MM616_SoundKey.kr_mm616_na_18, MM616_SoundKey.kr_mm616_na_16, [MM616_SoundKey.NotLong, MM616_SoundKey.NotShort], MM616_SoundKey.SayLength),
        new(Backdrops.Pasture.In(Season.Summer), Color.Rgb(0xB9824E), Eating, [MM616_Words.High, MM616_Words.Low, MM616_Words.Wide],
            MM616_SoundKey.kr_mm616_na_19, MM616_SoundKey.WhereEating, [MM616_SoundKey.NotHigh, MM616_SoundKey.NotLow], MM616_SoundKey.SayHeight),
        new(Backdrops.Playground, Color.Rgb(0xD9B08C), OnSeesaw, [MM616_Words.Heavy, MM616_Words.Light, MM616_Words.Empty],
            MM616_SoundKey.kr_mm616_na_20, MM616_SoundKey.HowHeavy, [MM616_SoundKey.NotHeavy, MM616_SoundKey.NotLight], MM616_SoundKey.SayWeight),
        new(Backdrops.Kitchen, Color.Rgb(0x9BB7C9), Glasses, [MM616_Words.Full, MM616_Words.Empty, MM616_Words.Fast],
            MM616_SoundKey.kr_mm616_na_21, MM616_SoundKey.WhichGlass, [MM616_SoundKey.NotFull, MM616_SoundKey.NotEmpty], MM616_SoundKey.SayFilling),
        new(Backdrops.Garden.In(Season.Autumn), Color.Rgb(0xA8744A), Cucumbers, [MM616_Words.Thick, MM616_Words.Thin, MM616_Words.Fast],
            MM616_SoundKey.kr_mm616_na_22, MM616_SoundKey.WhichCucumber, [MM616_SoundKey.NotThick, MM616_SoundKey.NotThin], MM616_SoundKey.SayThickness),
        new(Backdrops.ToyRoom.At(Daytime.Evening), Color.Rgb(0x8FB4C9), Doors, [MM616_Words.Wide, MM616_Words.Narrow, MM616_Words.Short],
            MM616_SoundKey.kr_mm616_na_23, MM616_SoundKey.WhichDoor, [MM616_SoundKey.NotWide, MM616_SoundKey.NotNarrow], MM616_SoundKey.SayWidth),
        new(Backdrops.Meadow, Color.Rgb(0xC58F5C), Running, [MM616_Words.Fast, MM616_Words.Slow, MM616_Words.Wide],
            MM616_SoundKey.kr_mm616_na_24, MM616_SoundKey.HowFast, [MM616_SoundKey.NotFast, MM616_SoundKey.NotSlow], MM616_SoundKey.SaySpeed),
    ];

    private static Node[] Pencils(Node stage) => [Lying(stage, Things.Pencil(560, Colors.Red), -Side), Lying(stage, Things.Pencil(190, Colors.Blue), Side)];

    private static Node[] Cucumbers(Node stage) => [Lying(stage, Things.Cucumber(460, thickness: 200), -Side), Lying(stage, Things.Cucumber(460, thickness: 58), Side)];

    private static Node[] Glasses(Node stage) => [Standing(stage, Things.Glass(0.95f, Colors.Orange), -Side, 300), Standing(stage, Things.Glass(), Side, 300)];

    private static Node[] Doors(Node stage) => [Standing(stage, Door(430, Colors.Green), -Side, 400), Standing(stage, Door(130, Colors.Red), Side, 400)];

    private static Node[] Eating(Node stage)
    {
        Standing(stage, Pictures.Get("deciduous tree"), -Side + 135, 420);
        Standing(stage, Pictures.Get("herb"), Side + 150, 90);
        return [Animal(stage, "giraffe", -Side - 70, 400, "idle"), Animal(stage, "sheep", Side - 20, 180, "eat")];
    }

    private static Node[] OnSeesaw(Node stage)
    {
        const float Size = Side / Things.SeesawArm;
        var seesaw = stage.Seesaw(new(0, Top));
        seesaw.Node.LocalScale = new(Size, Size, 1);
        seesaw.Lean(11);
        return [Animal(seesaw.Left, "elephant", 0, 250, "idle", 0), Animal(seesaw.Right, "mouse", 0, 90, "idle", 0)];
    }

    private static Node[] Running(Node stage)
    {
        return [Runner(Animals.Get("rabbit"), -Side, 190, 1.1f), Runner(Rigs.Animal(Pictures.Get("snail")), Side, 150, 9)];

        Node Runner(SkeletonData animal, float x, float height, float seconds)
        {
            const float Way = 380;
            var node = new Node(animal.Name, stage) { LocalPosition = new(x - (Way / 2), Top, 0) };
            var figure = node.Figure(animal, default, height: height, order: 10);
            node.Add<MM616_Runner>(own => (own.animal, own.way, own.seconds) = (figure, Way, seconds));
            return figure.Node;
        }
    }

    private static Node Animal(Node parent, string name, float x, float height, string animation, float y = Top)
    {
        var animal = Animals.Get(name);
        var figure = parent.Figure(animal, new(x, y), height: height, order: 10);
        figure.State.Set(0, animation, loop: true);
        return figure.Node;
    }

    private static Node Lying(Node parent, Picture picture, float x) => Standing(parent, picture, x, picture.Size.Y);

    private static Node Standing(Node parent, Picture picture, float x, float height) => parent.Picture(picture, new(x, Top + (height / 2)), height, order: 10).Node;

    private static Picture Door(float width, Color color) => Picture.Draw($"door {width} wide", width, 400, p =>
    {
        var leaves = width > 300 ? 2 : 1;
        p.Solid(Craft.Box(0, 0, width, 400, 14), Colors.Wood.Sunny(0.3f), 6);
        for (var i = 0; i < leaves; i++)
        {
            var (leaf, side) = ((width - 40) / leaves, leaves == 1 ? 1 : (2 * i) - 1);
            var x = leaves == 1 ? 0 : side * leaf / 2;
            p.Solid(Craft.Box(x, -8, leaf - 4, 366, 6), color, 5);
            foreach (var y in new[] { 85, -95 })
                p.Fill(Craft.Box(x, y, leaf - 44, 140, 8), color.Lighter(0.2f));
            p.Fill(Shape.Circle(new(x - (side * ((leaf / 2) - 16)), -6), 10), Colors.Yellow);
        }
    });

    /// <summary>A long box on the table, with room for two words in its front.</summary>
    private static readonly Picture s_podium = Picture.Draw("podium for two things", 1400, 262, static p =>
    {
        p.Solid(Craft.Box(0, -6, 1340, 240, 18), Color.Rgb(0xF2DFC0), 12);
        p.Solid(Craft.Box(0, 117, 1390, 28, 12), Color.Rgb(0xFFF3DC), 8);
    });
}
