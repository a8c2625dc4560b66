/*
 * Builds a car trip with one stage for each entry of Stops, and lets a derived scene replace the
 * land, the stops and who reacts to mistakes. Build reads those three members, hands the friends
 * and their farewells to the shared LS605Canvas, and then adds the roads with their holes and
 * houses. The canvas picks friend and farewell by the number of the stop, so heroes, byes and
 * stages must keep the same order.
 */
namespace Tovana.Contents.Logic.LS605;

/// <summary>A country road with five holes, and a house behind each. Evening falls on the way.</summary>
[SoundsOf(typeof(RoadTrip))]
public class LS605Scene : Lecture
{
    private const float CarSize = 0.45f, HouseSize = 0.8f, HouseAt = 510;

    /// <summary>
    /// Whoever overrides this must add the land to parent, as Build only makes it follow.
    /// </summary>
    protected virtual (Panorama Land, RoadLook Road) AddLand(Node parent) =>
        (Backdrops.Cornfield.In(Season.Autumn).AddTo(parent).FadesInto(Daytime.Evening), RoadLook.Country);

    /// <summary>
    /// The list of loose blocks names each index once, counting the hole's own blocks first and the
    /// strays after them. At the third stop 0 and 1 are the halves of the stairs, 2 and 3 the
    /// strays.
    /// </summary>
    protected virtual LS605Stop[] Stops =>
    [
        new(Cast.Zerodavi, Colors.Purple, LS605Holes.Heart.InHalves(), [1, 2, 0], [LS605Holes.Cone.InHalves()[0]],
            new(LS605_SoundKey.hole1, LS605_SoundKey.task1, LS605_SoundKey.wrong1, LS605_SoundKey.joy1, LS605_SoundKey.home1), LS605_SoundKey.bye1),
        new(Cast.Vezez, Colors.Orange, LS605Holes.Cone.InHalves(), [2, 1, 0], [LS605Holes.Bowl.InHalves()[1]],
            new(LS605_SoundKey.hole2, LS605_SoundKey.task2, LS605_SoundKey.wrong2, LS605_SoundKey.joy2, LS605_SoundKey.home2), LS605_SoundKey.bye2),
        new(Cast.Vezo, Colors.Yellow, LS605Holes.Stairs.InHalves(), [2, 1, 3, 0], [LS605Holes.Cone.InHalves()[1], LS605Holes.Heart.InHalves()[0]],
            new(LS605_SoundKey.hole3, LS605_SoundKey.task3, LS605_SoundKey.wrong3, LS605_SoundKey.joy3, LS605_SoundKey.home3), LS605_SoundKey.bye3),
        new(Cast.Dozo, Colors.Green, LS605Holes.Butterfly.InHalves(), [1, 3, 0, 2], [LS605Holes.Star.InHalves()[0], LS605Holes.Heart.InHalves()[1]],
            new(LS605_SoundKey.hole4, LS605_SoundKey.task4, LS605_SoundKey.wrong4, LS605_SoundKey.joy4, LS605_SoundKey.home4), LS605_SoundKey.bye4),
        new(Cast.Bimo, Colors.Blue, LS605Holes.Star.InHalves(), [3, 0, 4, 1, 2], [LS605Holes.Bowl.InHalves()[0], LS605Holes.Butterfly.InHalves()[0], LS605Holes.Stairs.InHalves()[1]],
            new(LS605_SoundKey.hole5, LS605_SoundKey.task5, LS605_SoundKey.wrong5, LS605_SoundKey.joy5, LS605_SoundKey.home5), LS605_SoundKey.bye5),
    ];

    /// <summary>Whether all friends take part in what one of them feels.</summary>
    protected virtual bool AllTakePart => false;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LS605Canvas, StageBase>(Code);
        // Stops draws its shapes anew whenever it is read, so it is read once and kept.
        var (share, stops) = (scene.Share, Stops);
        (share.land, var road) = AddLand(share.Node);
        share.land.Follow();
        share.byes = [.. stops.Select(static stop => stop.Bye)];
        (share.allTakePart, share.helloKey, share.stepKey) = (AllTakePart, LS605_SoundKey.hello, LS605_SoundKey.ls605_09_carslow);
        AddCar(share, [.. stops.Select(static stop => stop.Friend)]);
        // With strays, an own half in the wrong place (index 0 or 1) gets the hint about the other
        // half, and a stray gets the stop's own answer. Without strays the talk stays as it is, so
        // a Why that a derived scene has set survives.
        foreach (var stop in stops)
            scene.Road(stop.Strays.Length > 0 ? stop.Talk with { Why = (block, _) => block < stop.Blocks.Length ? LS605_SoundKey.other_half : stop.Talk.Wrong } : stop.Talk, stage =>
            {
                stage.BrokenRoad(road with { Blocks = [stop.Color] }, stop.Blocks, stop.Loose, stop.Strays);
                stage.rewardObject = Cottage.Add(stage.Node, new(HouseAt, RoadPieces.Top), order: 10, stop.Color, Colors.Brown).House;
                stage.rewardObject.LocalScale = new(HouseSize);
            });
    }

    /// <summary>The driver sits in front. Whoever gets out next sits nearest to him.</summary>
    private static void AddCar(LS605Canvas share, SkeletonData[] friends)
    {
        // The last friend drives, being the one who stays to the end. Of five, friends 0 to 3 get
        // seats 3, 2, 1 and 0, and friend 4 gets seat 4.
        var driver = friends.Length - 1;
        share.hero_car = share.Node.Ride(OpenVehicles.LongCar(friends.Length), new(-1400, RoadPieces.Top), CarSize, order: 26);
        // The main character is the front of the car, not a friend. The canvas animates the
        // friends through heroes instead.
        share.mainCharacter = share.hero_car.Front;
        share.heroes = [.. friends.Select((friend, i) => share.hero_car.Seat(friend, i == driver ? driver : driver - 1 - i))];
    }
}
