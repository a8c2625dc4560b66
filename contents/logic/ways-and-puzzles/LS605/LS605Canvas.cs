using Tovana.Contents.Logic.LS605.Scripts;
using Tovana.Modules.Doorways;
using Tovana.Modules.Ulvi.Contents;

namespace Tovana.Contents.Logic.LS605;

/// <summary>Five friends in one car. Behind each hole one of them is at home.</summary>
public sealed class LS605Canvas : UlviShapeFillToRoadCanvasBase
{
    private const int HeroOrder = 20, DuskAfter = 3;
    private const float JumpHeight = 170, JumpSeconds = 0.8f, DuskSeconds = 3;

    public Ride hero_car = null!;

    /// <summary>Who is in it, in the order in which they get out.</summary>
    public SkeletonRenderer[] heroes = [];

    /// <summary>Whether all who are still aboard are sorry about a mistake, or only the one who wants to get home next.</summary>
    public bool allAreSorry;

    internal IReadOnlyList<LS605Stop> stops = [];
    internal Panorama land = null!;

    private int _stop;
    private Task _joy = Task.CompletedTask;

    protected override Node Traveller => hero_car.Node;

    private IEnumerable<SkeletonRenderer> Aboard => heroes.Skip(_stop);

    public override Task ArrivedStageStart() => Say(LS605_SoundKey.hello);

    public override async Task ArrivedBrokenRoad()
    {
        SoundLoader.PlayFromKey(LS605_SoundKey.ls605_02_fail);
        Act(Aboard, "surprise");
        await Say(stops[_stop].Fright);
        SoundLoader.PlayFromKey(LS605_SoundKey.smalldrop);
    }

    public override void OnQnA() { }

    public override void OnSelectedComplete(bool all)
    {
        SoundLoader.PlayFromKey(LS605_SoundKey.ls605_03_success_02);
        Act(all ? Aboard : [heroes[_stop]], "clear");
        if (!all)
            return;
        SoundLoader.PlayFromKey(LS605_SoundKey.cheer);
        _joy = Say(stops[_stop].Joy);
    }

    public override void OnCompleteMoveEnded() => SoundLoader.PlayFromKey(LS605_SoundKey.ls605_06_success_02);

    public override void OnSelectedWrong(bool fitsElsewhere)
    {
        SoundLoader.PlayFromKey(LS605_SoundKey.ls605_03_fail);
        SoundLoader.PlayFromKey(fitsElsewhere ? stops[_stop].Elsewhere : stops[_stop].Wrong);
        Act(allAreSorry ? Aboard : [heroes[_stop]], "wrong");
    }

    public override async Task ArrivedReward(Node reward)
    {
        var (hero, door) = (heroes[_stop], reward.Find<Doorway>()!);
        await _joy;
        SoundLoader.PlayFromKey(LS605_SoundKey.door);
        await Task.WhenAll(door.Open(), Say(stops[_stop].Home));
        hero.Node.SetParent(reward.Parent);
        hero.SortingOrder = HeroOrder;
        SoundLoader.PlayFromKey(LS605_SoundKey.jump);
        await hero.Node.JumpTo(door.Node.Position, JumpHeight, JumpSeconds).Finished(Lifetime.Token).OrThrow();
        hero.State.Set(0, "greeting", loop: true);
        await Say(stops[_stop].Bye);
        if (++_stop == DuskAfter)
            Tween.Value(() => land.Dusk, dusk => land.Dusk = dusk, 1, DuskSeconds).On(Node);
    }

    protected override Task Travel(float x, float seconds) => hero_car.Drive(x, seconds, Ease.InOutSine).OrThrow();

    private Task Say(string soundKey) => Wait.Seconds(SoundLoader.PlayFromKey(soundKey), Lifetime.Token).OrThrow();

    private static void Act(IEnumerable<SkeletonRenderer> friends, string animation)
    {
        foreach (var friend in friends)
            friend.State.PlayOnce(animation);
    }
}
