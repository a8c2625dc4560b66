using Command = Tovana.Contents.Coding.C0563.C0563PlayStage.Command;

namespace Tovana.Contents.Coding.C0563;

/// <summary>On a summer's night fairies have a party between the flowers. Vezo comes as small as they are, and does whatever the child has put into his line.</summary>
public sealed class C0563Scene : CodingScene
{
    private const int Slots = 5;
    private const float FoodHeight = 130;

    protected override void Build()
    {
        var scene = new LectureScene<PlavoCodingPrograming_Entry, PlavoCodingPrograming_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2E2A5C));
        scene.Share.AddPhotoLight();
        scene.Stage<C0563LectureIntro>(static stage =>
        {
            Backdrops.Garden.In(Season.Summer).At(Daytime.Evening).AddTo(stage.Node);
            stage.introFairyObject = stage.Node.Figure(Guests.Get("fairy"), new(-260, -380), 1.1f, order: 10);
            stage.introFairyObject.Hold(Pictures.Get("magic wand"));
            stage.introMiniObject = stage.Node.Figure(Cast.Vezo, new(190, -390), 1.3f, order: 11, looksLeft: true);
            stage.wingedMiniObject = stage.Node.Figure(Cast.WingedVezo, new(190, -390), 1.3f, order: 11);
            stage.magic = stage.Node.Effect(Particles.Clear, order: 20);
        });
        scene.Stage<C0563PlayStage>(static stage =>
        {
            Party(stage.Node);
            Foothold[] air = [new(-2000, 2000, -170, 250) { Order = 20, IsAir = true }];
            stage.worldObjects =
            [
                Guest(stage.Node, "bee fairy", new(-330, 60), air, C0563_SoundKey.C0563BeeFairyDrag, C0563_SoundKey.C0563BeeFairyRelease),
                Guest(stage.Node, "ladybird fairy", new(340, 80), air, C0563_SoundKey.C0563LadyBugFairyDrag, C0563_SoundKey.C0563LadyBugFairyRelease),
                Guest(stage.Node, "ant boy", new(-560, -120), air, C0563_SoundKey.C0563AntFairyDrag, C0563_SoundKey.C0563AntFairyRelease),
                Guest(stage.Node, "beetle boy", new(570, -130), air, C0563_SoundKey.C0563ScarabFairyDrag, C0563_SoundKey.C0563ScarabFairyRelease),
                Guest(stage.Node, "snail fairy", new(-230, -160), air, C0563_SoundKey.C0563SnailFairyDrag, C0563_SoundKey.C0563SnailFairyRelease),
                Touched(stage.Node, Pictures.Get("red paper lantern"), 150, new(250, PartyPictures.Ground - 20), C0563_SoundKey.C0563Light1StTwinkle, order: 8),
                Touched(stage.Node, Pictures.Get("red paper lantern"), 150, new(-400, PartyPictures.Ground - 20), C0563_SoundKey.C0563Light2NdTwinkle, order: 8),
                .. Food(stage),
            ];
            AddVezo(stage, air);
            stage.AddProgram(
                Slots,
                new BlockKind(Command.MakeHeart, Pictures.Get("red heart"), Colors.Red),
                new BlockKind(Command.FlyInfinity, PartyPictures.Infinity, Colors.Blue),
                new BlockKind(Command.FlapRainbow, Pictures.Get("rainbow"), Colors.Purple),
                new BlockKind(Command.Small, PartyPictures.Change(170, Symbol.Minus, Colors.Pink), Colors.Pink),
                new BlockKind(Command.Big, PartyPictures.Change(330, Symbol.Plus, Colors.Orange), Colors.Orange),
                new BlockKind(Command.Turn, PartyPictures.Change(250, Symbol.Again, Colors.Green), Colors.Green));
            stage.answer = [Command.FlyInfinity, Command.MakeHeart, Command.Big];
        });
        scene.Stage<ProgLectureOutroStage>(static stage =>
        {
            Party(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(130, 60), order: 100, color: Colors.Purple);
            stage.Guide = Guide(stage.Node, new(-600, -480));
            stage.farewellSoundKey = C0563_SoundKey.Goodbye;
        });
    }

    /// <summary>Mushrooms and flowers as high as houses, and a string of lanterns.</summary>
    private static void Party(Node stage)
    {
        Backdrops.Garden.In(Season.Summer).At(Daytime.Night).AddTo(stage);
        foreach (var (name, x, height) in new[] { ("mushroom", -800f, 470f), ("tulip", -590, 400), ("hibiscus", 640, 300), ("mushroom", 860, 380), ("sunflower", -1010, 560), ("tulip", 1050, 480) })
            stage.Picture(Pictures.Get(name), new(x, PartyPictures.Ground - 30 + (height / 2)), height, order: 2);
        stage.Picture(PartyPictures.Moss, new(0, PartyPictures.Ground - 230), order: 4);
        stage.Picture(PartyPictures.Lanterns, new(0, 400), order: 5);
        stage.Effect(Particles.Sparkle with { Area = new(1800, 500) }, "fireflies", new(0, 120), order: 6).PlaysAtOnce = true;
    }

    /// <summary>On a blanket where the blocks have been, for the photo: one row above a script that runs, which can be touched meanwhile, and one below.</summary>
    private static IEnumerable<IWorldObject> Food(C0563PlayStage stage)
    {
        stage.Node.Picture(PartyPictures.Blanket, new(15, -400), order: 5);
        foreach (var (name, x) in new[] { ("honey pot", -330f), ("cookie", -50), ("strawberry", 220), ("cupcake", 500) })
            stage.Node.Picture(Pictures.Get(name), new(x, -516 + (FoodHeight / 2)), FoodHeight, order: 6);
        foreach (var (name, x) in new[] { ("strawberry", -470f), ("cupcake", -190), ("cherries", 80), ("blueberries", 360) })
        {
            var food = Touched(stage.Node, Pictures.Get(name), FoodHeight, new(x, -346), C0563_SoundKey.Food, order: 6);
            food.ClickPredicate += (_, _) => stage.codingUIPanel.CurShowState != PlavoCodingUIPanel.EShowState.Show;
            yield return food;
        }
    }

    private static void AddVezo(C0563PlayStage stage, Foothold[] air)
    {
        var vezo = stage.Node.Figure(Cast.WingedVezo, new(40, -20), 0.9f);
        vezo.Node.Name = "flying Vezo";
        vezo.Node.Area(new(210, 270), new(0, 130));
        stage.heart = vezo.Node.Picture(Pictures.Get("red heart"), new(130, 250), 130, order: 30).Node;
        stage.rainbow = vezo.Node.Picture(PartyPictures.Rainbow, new(0, 210), order: 19).Node;
        stage.trail = vezo.Node.Effect(Particles.FairyDust, "trail", new(0, 100), order: 18);
        stage.trail.PlaysAtOnce = true;
        stage.pawn = vezo.Node.Add<ProgrammingPawnController>(pawn =>
        {
            (pawn.figure, pawn.animRefStart, pawn.grounds) = (vezo, "fly", air);
            (pawn.onPickSoundKey, pawn.onReleaseSoundKey) = (C0563_SoundKey.C0563MiniDrag, C0563_SoundKey.C0563MiniRelease);
        });
    }

    private static CarriedFriend Guest(Node stage, string fairy, Vector2 at, Foothold[] air, string taken, string released)
    {
        var figure = stage.Figure(Guests.Get(fairy), at, 0.62f);
        figure.Node.Area(new(170, 240), new(0, 120));
        return figure.Node.Add<CarriedFriend>(friend =>
        {
            (friend.figure, friend.grounds, friend.onPickSoundKey, friend.onReleaseSoundKey) = (figure, air, taken, released);
            (friend.animRefStart, friend.animPicking, friend.animLanding) = ("fly", "surprise", "correct");
        });
    }

    private static ProgrammingPickableObject Touched(Node stage, Picture picture, float height, Vector2 at, string sound, int order)
    {
        var figure = stage.Figure(Rigs.Prop(picture, height), at, order: order);
        figure.Node.Area(new(130, height + 10), new(0, height / 2));
        return figure.Node.Add<ProgrammingPickableObject>(own => (own.figure, own.onPickSoundKey) = (figure, sound));
    }

    private static ProgrammingGuide Guide(Node stage, Vector2 at)
    {
        var figure = stage.Figure(Guests.Get("fairy"), at, 1.25f, order: 600);
        return figure.Node.Add<ProgrammingGuide>(guide => guide.figure = figure);
    }
}
