namespace Tovana.Contents.Logic.LM407;

/// <summary>Santa on his round from house to house, and the camera that goes along.</summary>
public sealed class LM407_ShareData : ShareData
{
    private const float LockView = 196, NearSeconds = 2, ZoomSeconds = 1, WonderSeconds = 1, JoySeconds = 1.1f, WaySeconds = 3, PutSeconds = 0.6f, FallSeconds = 0.5f, RestSeconds = 0.5f, HopSeconds = 0.5f, HopHeight = 130, GiftHeight = 110;

    /// <summary>How far left of the door he waits.</summary>
    private const float Aside = 330;

    public SkeletonRenderer santaSpine = null!;
    public ReindeerSleigh sleigh = null!;
    public List<LM407_House> houseList = [];

    private Camera Camera => Game.Screen.MainCamera!;

    /// <summary>Lands before a house, and gets out.</summary>
    public async Task Arrive(LM407_House house, CancellationToken token)
    {
        santaSpine.Node.IsSwitchedOn = false;
        (sleigh.Node.IsSwitchedOn, sleigh.Driver.Node.IsSwitchedOn) = (true, true);
        var bells = SoundLoader.PlaySfxLoopFromKey(Delivery_SoundKey.flyRudolf);
        try
        {
            await sleigh.Land();
        }
        finally
        {
            bells?.Destroy();
        }
        SoundLoader.PlaySfxFromKey(Delivery_SoundKey.arrive_0);
        var (ground, size) = (Waiting(house), santaSpine.Node.LocalScale);
        santaSpine.Node.Position = sleigh.Driver.Node.Position;
        (santaSpine.Node.IsSwitchedOn, sleigh.Driver.Node.IsSwitchedOn) = (true, false);
        santaSpine.Node.ScaleTo(size, HopSeconds).From(size * 0.7f);
        await santaSpine.Node.JumpTo(ground, HopHeight, HopSeconds).Finished(token);
        SoundLoader.PlaySfxFromKey(Delivery_SoundKey.walking);
        await Wait.Seconds(RestSeconds, token);
    }

    /// <summary>Walks on to a house.</summary>
    public async Task WalkTo(LM407_House house, CancellationToken token)
    {
        Camera.GoTo(new(Middle(house), Seconds: WaySeconds));
        await santaSpine.Go(Waiting(house), Gait.Walk, Delivery_SoundKey.walking, token, WaySeconds);
    }

    /// <summary>Wonders at the lock, and shows it from so near that one can draw on it.</summary>
    public async Task ZoomIn(LM407_House house, CancellationToken token)
    {
        santaSpine.State.PlayOnce("curious");
        await Wait.Seconds(WonderSeconds, token);
        await Camera.GoTo(new(house.doorLockPanel.Position.AsVector2(), LockView, Seconds: NearSeconds)).Finished(token);
        // The reindeer has no time to wait, and nobody sees it leave.
        sleigh.Node.IsSwitchedOn = false;
    }

    public Task ZoomOut(LM407_House house, CancellationToken token) => Camera.GoTo(new(Middle(house), Seconds: ZoomSeconds)).Finished(token);

    /// <summary>Goes in with a present when the door is open, and comes out without it.</summary>
    /// <param name="done">The key of what is heard when the present is there.</param>
    /// <param name="isGlad">Whether he is glad first that the door opens.</param>
    public async Task Deliver(LM407_House house, string done, bool isGlad, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Delivery_SoundKey.doorOpen);
        if (isGlad)
            santaSpine.State.PlayOnce("correct");
        await Task.WhenAll(house.doorSpine.Open(), Wait.Seconds(isGlad ? JoySeconds : 0, token));
        santaSpine.Hold(house.present, GiftHeight);
        SoundLoader.PlaySfxFromKey(Delivery_SoundKey.take_out_cha);
        await santaSpine.Go(house.Threshold, Gait.Walk, token);
        await house.doorSpine.Enter(santaSpine);
        santaSpine.Hold(null);
        house.Take();
        SoundLoader.PlaySfxFromKey(Delivery_SoundKey.put_down_cha);
        santaSpine.State.PlayOnce("correct");
        await Wait.Seconds(PutSeconds, token);
        SoundLoader.PlaySfxFromKey(done);
        await house.doorSpine.Leave(santaSpine, house.Threshold.AsVector2());
        var closing = house.doorSpine.Close();
        // It falls shut at the end.
        await Wait.Seconds(FallSeconds, token);
        SoundLoader.PlaySfxFromKey(Delivery_SoundKey.doorClose);
        await closing;
    }

    private static Vector2 Middle(LM407_House house) => new(house.Node.Parent!.Position.X, 0);

    private static Vector3 Waiting(LM407_House house) => house.Threshold - new Vector3(Aside, 0, 0);
}
