namespace Tovana.Contents.Logic.LM407;

/// <summary>Santa brings presents to houses whose locks have to be opened.</summary>
public abstract class DeliveryScene : Lecture
{
    protected const int HouseOrder = 10;

    private const float HouseX = 120, Ground = -320, SantaHeight = 350;
    private const int SantaOrder = 40;

    /// <summary>With Santa and his sleigh, which is on its way.</summary>
    protected LectureScene<BasicEntry, LM407_ShareData, StageBase> BeginRound()
    {
        var scene = new LectureScene<BasicEntry, LM407_ShareData, StageBase>(Code);
        var (round, santa) = (scene.Share, Guests.Get("santa"));
        round.handGuideParent = new Node("hand", round.Node);
        round.sleigh = round.Node.Sleigh(santa, new(-440, Ground - 45), order: SantaOrder - 5);
        round.santaSpine = round.Node.Figure(santa, new(-400, Ground - 60), height: SantaHeight, order: SantaOrder);
        return scene;
    }

    protected static LM407_House AddHouse(Node place, HouseLook look, SkeletonData friend, Color gift) =>
        LM407_House.Add(place, look, friend, Pictures.Get("wrapped gift").Tint(gift), new(HouseX, Ground), HouseOrder);
}
