namespace Tovana.Contents.Logic.LR606;

/// <summary>Houses side by side, each in a season of its own. In one of their two windows something lacks its other half.</summary>
public sealed class LR606Scene : Lecture
{
    private const float ContentHeight = 250, ThingSize = 130, SlideSeconds = 0.6f, DoorHeight = 400;

    private static readonly Vector2 s_first = new(-160, 40), s_second = new(305, 40);

    private static Round[] Rounds =>
    [
        new(Backdrops.HouseFront.In(Season.Spring), Colors.Green, Pictures.Get("fish"), window => Eater(window, Animals.Get("cat"), 1.15f, LR606_SoundKey.lr606_05_cat), Baby, 1,
            [(Pictures.Get("bone"), LR606_SoundKey.bone0), (Pictures.Get("baby bottle"), LR606_SoundKey.milk0), (Pictures.Get("carrot"), LR606_SoundKey.carrot0)], LR606_SoundKey.told0, LR606_SoundKey.question0, LR606_SoundKey.cry, LR606_SoundKey.fish0, Looks.FishBones),
        new(Backdrops.HouseFront, Colors.Blue, Pictures.Get("closed book"), window => Thing(window, LR606_SoundKey.book, Looks.Shelf(false), Looks.Shelf(true)), window => Straight(Thing(window, LR606_SoundKey.lr606_07_hanger, Looks.Hanger(false), Looks.Hanger(true)), 204), 0,
            [(Pictures.Get("t-shirt"), LR606_SoundKey.shirt1), (Pictures.Get("teacup without handle"), LR606_SoundKey.cup1), (Pictures.Get("red apple"), LR606_SoundKey.apple1)], LR606_SoundKey.told1, LR606_SoundKey.question1, LR606_SoundKey.rattle, LR606_SoundKey.books1),
        new(Backdrops.HouseFront.In(Season.Autumn), Colors.Purple, Pictures.Get("kitchen knife"), window => Thing(window, LR606_SoundKey.cuttingboard, Looks.Cake(1), Looks.Cake(2), Looks.Cake(4)), window => Thing(window, LR606_SoundKey.lr606_11_scissors, Looks.Paper(0), Looks.Paper(1), Looks.Paper(2)), 2,
            [(Pictures.Get("hammer"), LR606_SoundKey.hammer2), (Pictures.Get("paintbrush"), LR606_SoundKey.brush2), (Pictures.Get("scissors"), LR606_SoundKey.scissors2)], LR606_SoundKey.told2, LR606_SoundKey.question2, LR606_SoundKey.flap, LR606_SoundKey.knife2, Pictures.Get("kitchen knife"), Turn: 45),
        new(Backdrops.HouseFront.In(Season.Winter), Colors.Red, Looks.Glove, window => Straight(Thing(window, LR606_SoundKey.lm403_02_putdown, Looks.Hand(false), Looks.Hand(true)), 250), Leg, 1,
            [(Pictures.Get("top hat"), LR606_SoundKey.hat3), (Looks.Boot, LR606_SoundKey.boot3), (Pictures.Get("glasses"), LR606_SoundKey.glasses3)], LR606_SoundKey.told3, LR606_SoundKey.question3, LR606_SoundKey.stamp, LR606_SoundKey.mitten3),
        new(Backdrops.HouseFront.At(Daytime.Evening), Colors.Orange, Pictures.Get("spoon"), window => Thing(window, LR606_SoundKey.lr606_14_iceflakes, Looks.IceCream(3), Looks.IceCream(2), Looks.IceCream(1)), window => Straight(Thing(window, LR606_SoundKey.lr606_16_straw_02, Looks.Juice(1, false), Looks.Juice(0.9f, true), Looks.Juice(0.45f, true), Looks.Juice(0, true)), 250, new(20, 120)), 0,
            [(Looks.Straw, LR606_SoundKey.straw4), (Pictures.Get("fork and knife"), LR606_SoundKey.fork4), (Pictures.Get("toothbrush"), LR606_SoundKey.toothbrush4)], LR606_SoundKey.told4, LR606_SoundKey.question4, LR606_SoundKey.clink, LR606_SoundKey.spoon4, Pictures.Get("spoon")),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LR606_ShareData, StageBase>(Code);
        var street = scene.Share.BGRoot = scene.Slides(SlideSeconds).Node;
        scene.Share.IntroRoot = House(street, 0, Backdrops.HouseFront.In(Season.Spring), Colors.Orange);
        scene.Share.EndRoot = House(street, Rounds.Length + 1, Backdrops.HouseFront.At(Daytime.Evening), Colors.Pink);
        scene.Share.EndRoot.IsSwitchedOn = false;
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<LR606_Stage>(stage =>
            {
                stage.Node.LocalPosition = new((i + 1) * Backdrop.Width, 0, 0);
                round.Where.AddTo(stage.Node);
                (stage.firstWindow, stage.secondWindow) = (CurtainWindow.Add(stage.Node, s_first, round.Curtains), CurtainWindow.Add(stage.Node, s_second, round.Curtains));
                (stage.first, stage.second) = (round.First(stage.firstWindow.Node), round.Second(stage.secondWindow.Node));
                stage.example = Lay(stage.Node, round.Thing, s_first);
                stage.partner = Lay(stage.Node, round.Cards[round.AnswerIndex].Picture, s_second);
                (stage.remains, stage.turn) = (round.Remains, round.Turn);
                stage.questionMark = stage.Node.QuestionMark(s_second + CurtainWindow.OnSill, 150);
                // A card is tapped, and stays where it is; but whoever has seen how the first one got something may carry it there, too.
                stage.secondWindow.Node.Area(new(480, 460));
                stage.places = [stage.secondWindow.Node.Add<DropPlace>(static place => (place.Spot, place.Wants) = (null, static _ => false))];
                stage.Offer(round.AnswerIndex, round.Cards);
                stage.Keep(round.Taken, stage.first.Node, stage.example.Node);
                (stage.told, stage.question, stage.second.complaint) = (round.Told, round.Question, round.Complaint);
            });
    }

    /// <summary>A house to look at, with somebody before its door, and a cat and a baby behind its curtains.</summary>
    private static Node House(Node street, int place, Backdrop where, Color color)
    {
        var house = new Node($"house {place}", street) { LocalPosition = new(place * Backdrop.Width, 0, 0) };
        where.AddTo(house);
        var ground = where.Where(Place.Ground).Bottom;
        house.Picture(Things.Door(color), new(0, ground + (DoorHeight / 2)), DoorHeight, order: 5);
        foreach (var (x, who) in new[] { (-345, Animals.Get("cat")), (345, Guests.Get("baby")) })
        {
            var window = CurtainWindow.Add(house, new(x, 55), color).Node;
            window.Figure(who, CurtainWindow.Floor with { X = 0 }, order: 12).State.Set(0, "correct", loop: true);
            if (x > 0)
                AddMother(window, CurtainWindow.Floor with { X = 0 });
            window.LocalScale = new(0.7f);
        }
        house.Figure(Guests.Get("girl"), new(215, ground - 75), 0.82f, order: 40).State.Set(0, "greeting", loop: true);
        return house;
    }

    private static SpriteRenderer Lay(Node stage, Picture thing, Vector2 window) => stage.Picture(thing, window + CurtainWindow.OnSill + new Vector2(0, ThingSize / 2), ThingSize, order: 35);

    private static LR606_Eater Eater(Node window, SkeletonData who, float size, string sound)
    {
        var figure = window.Figure(who, CurtainWindow.Floor, size, order: 12);
        return figure.Node.Add<LR606_Eater>(eater => (eater.figure, eater.sound, eater.goal) = (figure, sound, new(0, 110)));
    }

    /// <summary>A baby is never alone at a window.</summary>
    private static LR606_Eater Baby(Node window)
    {
        AddMother(window, CurtainWindow.Floor);
        var baby = Eater(window, Guests.Get("baby"), 0.95f, LR606_SoundKey.lr606_04_feed_02);
        baby.stays = true;
        return baby;
    }

    private static void AddMother(Node window, Vector2 baby) => window.Figure(Guests.Get("mother"), baby + new Vector2(64, 10), 0.74f, order: 11);

    /// <summary>A foot without a boot, on its leg.</summary>
    private static LR606_Thing Leg(Node window)
    {
        var foot = Thing(window, LR606_SoundKey.step, Looks.Foot(false), Looks.Foot(true));
        foot.stays = true;
        foot.Node.Picture(Looks.Leg, new(-50, 140), order: 11);
        return Straight(foot, 232);
    }

    /// <param name="height">How large that is which is put on or in.</param>
    /// <param name="goal">Where something goes in: a straw from above.</param>
    private static LR606_Thing Straight(LR606_Thing thing, float height, Vector2 goal = default)
    {
        (thing.hop, thing.fit, thing.goal) = (0, height / ThingSize, goal);
        return thing;
    }

    /// <param name="looks">How it is at first, and after each step.</param>
    private static LR606_Thing Thing(Node window, string sound, params Picture[] looks)
    {
        var look = window.Picture(looks[0], CurtainWindow.Floor + new Vector2(0, (ContentHeight / 2) + 10), ContentHeight, order: 12);
        return look.Node.Add<LR606_Thing>(thing => (thing.look, thing.sound, thing.steps) = (look, sound, [.. looks[1..].Select(step => new Sprite(step) { PixelsPerUnit = step.Size.Y / ContentHeight })]));
    }

    /// <param name="Thing">What belongs to the first one.</param>
    /// <param name="Complaint">What is heard from the second one until it has got something.</param>
    /// <param name="Taken">What whoever takes it for the second one hears.</param>
    /// <param name="Remains">What is left of it on the sill.</param>
    /// <param name="Turn">How far both things turn on their way.</param>
    private sealed record Round(
        Backdrop Where, Color Curtains, Picture Thing, Func<Node, LR606_Partner> First, Func<Node, LR606_Partner> Second, int AnswerIndex,
        (Picture Picture, string Reply)[] Cards, string Told, string Question, string Complaint, string Taken, Picture? Remains = null, float Turn = 0);
}
