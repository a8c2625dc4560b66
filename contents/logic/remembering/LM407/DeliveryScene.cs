namespace Tovana.Contents.Logic.LM407;

/// <summary>Santa walks through the snow from house to house. Each has a lock that has to be opened before he can bring his present.</summary>
public abstract class DeliveryScene : Lecture
{
    private const float HouseX = 120, Ground = -320, SantaHeight = 350;
    private const int HouseOrder = 10, SantaOrder = 40;

    /// <summary>With Santa and his sleigh, which lands at first.</summary>
    /// <param name="welcome">The key of what he says meanwhile.</param>
    protected LectureScene<BasicEntry, LM407_ShareData, StageBase> BeginRound(string welcome)
    {
        var scene = new LectureScene<BasicEntry, LM407_ShareData, StageBase>(Code);
        var (round, santa) = (scene.Share, Guests.Get("santa"));
        round.sleigh = round.Node.Sleigh(santa, new(-440, Ground - 45), order: SantaOrder - 5);
        round.santaSpine = round.Node.Figure(santa, new(-400, Ground - 60), height: SantaHeight, order: SantaOrder);
        // Behind the houses, or it would fall over their locks.
        var snow = round.Node.Effect(Particles.Snow);
        (snow.PlaysAtOnce, snow.SortingLayer, snow.SortingOrder) = (true, SortingLayers.Object, HouseOrder - 1);
        snow.Node.Add<AtEdge>(static edge => edge.Side = new(0, 1));
        scene.Stage<LM407_Intro>(stage => stage.welcome = welcome);
        return scene;
    }

    /// <summary>The next place on his way, with a house.</summary>
    protected static LM407_House AddHouse(LM407_ShareData round, Backdrop where, HouseLook look, SkeletonData friend, Color gift)
    {
        var place = new Node($"place {round.houseList.Count + 1}", round.Node) { LocalPosition = new(round.houseList.Count * Backdrop.Width, 0, 0) };
        where.AddTo(place);
        var house = LM407_House.Add(place, look, friend, Pictures.Get("wrapped gift").Tint(gift), new(HouseX, Ground), HouseOrder);
        round.houseList.Add(house);
        return house;
    }
}
