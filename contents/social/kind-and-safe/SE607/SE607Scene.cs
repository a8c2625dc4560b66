using Tovana.Contents.Social.SE607.Scripts;

namespace Tovana.Contents.Social.SE607;

/// <summary>Eight times somebody sees something, and only the eyes tell where. From the fifth time on a friend looks there, too.</summary>
[SoundsOf(typeof(GazeStage))]
public sealed class SE607Scene : Lecture
{
    private const float Size = 1.55f, FriendSize = 1.15f, Feet = -470, Beside = 175, Aside = 440, FurtherAside = 560, ThingHeight = 180, OnFloor = -480, OnShelf = 232, InAir = 290;

    private static readonly Hints s_grandfather = new(SE607_SoundKey.gf_side, SE607_SoundKey.gf_up, SE607_SoundKey.gf_down),
        s_vovev = new(SE607_SoundKey.vv_side, SE607_SoundKey.vv_up, SE607_SoundKey.vv_down),
        s_mother = new(SE607_SoundKey.wm_side, SE607_SoundKey.wm_up, SE607_SoundKey.wm_down),
        s_dozo = new(SE607_SoundKey.dz_side, SE607_SoundKey.dz_up, SE607_SoundKey.dz_down);

    private static Round[] Rounds =>
    [
        new(Backdrops.Garden.In(Season.Spring), Guests.Get("grandfather"), null, s_grandfather, SE607_SoundKey.narr_0, SE607_SoundKey.butterfly,
            new(SE607_SoundKey.wings, new(420, 260), 120, 2), Air("butterfly"), Air("honeybee"), Floor("snail"), Floor("hedgehog")),
        new(Backdrops.Beach, Guests.Get("grandfather"), null, s_grandfather, SE607_SoundKey.narr_2, SE607_SoundKey.crab,
            new(SE607_SoundKey.steps, new(700, 0), 25, 7), Floor("crab"), Floor("spiral shell"), Air("kite"), Air("airplane")),
        new(Backdrops.EmptyRoom, Cast.Vovev, null, s_vovev, SE607_SoundKey.narr_3, SE607_SoundKey.cat,
            new(SE607_SoundKey.meow, new(40, OnFloor - OnShelf), 90, 1), Shelf("cat"), Shelf("parrot"), Floor("mouse"), Floor("turtle")),
        new(Backdrops.SnowField, Cast.Vovev, null, s_vovev, SE607_SoundKey.narr_4, SE607_SoundKey.rabbit,
            new(SE607_SoundKey.hop, new(700, 0), 90, 4), Floor("rabbit"), Floor("deer"), Air("eagle"), Air("small airplane")),
        new(Backdrops.Meadow, Guests.Get("mother"), Guests.Get("girl"), s_mother, SE607_SoundKey.narr_5, SE607_SoundKey.rainbow,
            new(SE607_SoundKey.shine, default, 40, 2), Air("rainbow"), Air("cloud with rain"), Floor(Animals.Get("frog").ToPicture()), Floor("mushroom")),
        new(Backdrops.HillTop.At(Daytime.Night), Guests.Get("mother"), Guests.Get("girl"), s_mother, SE607_SoundKey.narr_7, SE607_SoundKey.star,
            new(SE607_SoundKey.fall, new(500, -420), 0, 1), Air("comet"), Air("bat"), Floor("owl"), Floor("badger")),
        new(Backdrops.FarmYard, Cast.Dozo, Cast.Dodu, s_dozo, SE607_SoundKey.narr_8, SE607_SoundKey.chick,
            new(SE607_SoundKey.cheep, default, 70, 3, Pictures.Get("front facing baby chick")), Floor("hatching chick"), Floor("pig"), Air("dove"), Air("balloon")),
        new(Backdrops.DinosaurLand, Cast.Dozo, Cast.Dodu, s_dozo, SE607_SoundKey.narr_9, SE607_SoundKey.dinosaur,
            new(SE607_SoundKey.roar, new(500, 260), 90, 1), Air(Animals.Get("flying dinosaur").ToPicture()), Air("cloud"), Floor("t-rex"), Floor("sauropod")),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDE8C4));
        // What is looked at is as often at the left as at the right.
        foreach (var (round, side) in Rounds.Zip(Game.Current.Random.Shuffle([-1, -1, -1, -1, 1, 1, 1, 1])))
            scene.Stage<SE607_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var aside = round.Other is null ? Aside : FurtherAside;
                stage.hero = stage.Node.Figure(round.Hero, new(round.Other is null ? 0 : -Beside, Feet), Size, order: 30);
                if (round.Other is not null)
                {
                    stage.other = stage.Node.Figure(round.Other, new(Beside, Feet), FriendSize, order: 31, looksLeft: true);
                }
                stage.choices = [.. Place(round.Things, side, aside).Select(thing => stage.Node.Picture(thing.Picture, thing.At, ThingHeight, order: 20).Node)];
                stage.answers = [stage.choices[0]];
                stage.deed = round.Deed;
                stage.narrations = [SE607_SoundKey.narr_1];
                (stage.question, stage.thanks) = (round.Question, round.Thanks);
                (stage.otherSide, stage.higher, stage.lower) = (round.Hints.Side, round.Hints.Up, round.Hints.Down);
            });
        scene.CountsOpening();
    }

    /// <summary>Two are up and two are down; which of them is at the left changes from play to play.</summary>
    /// <param name="first">The side of the first one.</param>
    private static IEnumerable<(Picture Picture, Vector2 At)> Place(IReadOnlyList<Thing> things, float first, float aside)
    {
        var sides = new Dictionary<float, float> { [things[0].Up] = -first };
        foreach (var thing in things)
        {
            var side = sides[thing.Up] = sides.TryGetValue(thing.Up, out var taken) ? -taken : Game.Current.Random.Chance(0.5f) ? 1 : -1;
            yield return (thing.Picture, new(side * aside, thing.Up));
        }
    }

    private static Thing Air(string picture) => Air(Pictures.Get(picture));

    private static Thing Air(Picture picture) => new(picture, InAir);

    private static Thing Shelf(string picture) => new(Pictures.Get(picture), OnShelf + (ThingHeight / 2));

    private static Thing Floor(string picture) => Floor(Pictures.Get(picture));

    private static Thing Floor(Picture picture) => new(picture, OnFloor + (ThingHeight / 2));

    /// <param name="Up">How high its middle is.</param>
    private sealed record Thing(Picture Picture, float Up);

    /// <summary>What is said when the other side was touched, or something too low or too high.</summary>
    private sealed record Hints(string Side, string Up, string Down);

    /// <param name="Things">The first one is what the eyes look at.</param>
    private sealed record Round(Backdrop Place, SkeletonData Hero, SkeletonData? Other, Hints Hints, string Question, string Thanks, Deed Deed, params Thing[] Things);
}
