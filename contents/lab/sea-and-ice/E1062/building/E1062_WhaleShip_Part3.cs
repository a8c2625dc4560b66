namespace Tovana.Contents.Exp.E1062;

/// <summary>The sun gives power, and with its coat the ship becomes a whale.</summary>
public sealed class E1062_WhaleShip_Part3 : ShipyardStage
{
    private PartPlace Coat => (PartPlace)places[^1];

    protected override void OnCreate()
    {
        base.OnCreate();
        Coat.Node.IsSwitchedOn = false;
    }

    /// <summary>The shadow of the coat would hide the ship as long as nobody asks for it.</summary>
    protected override async Task Prepare(PartPlace place)
    {
        if (place == Coat)
            await Pause(BreathSeconds);
        place.Node.IsSwitchedOn = true;
    }

    protected override async Task Complete(PartPlace place)
    {
        if (place != Coat)
            return;
        Node.Effect(Particles.Clear).PlayOnce();
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        await Pause(1);
        ship.Front.State.Set(0, "work", loop: true);
        await Pause(1);
    }

    protected override async Task Enjoy()
    {
        hero.State.Set(0, "cheer", loop: true);
        await Pause(BreathSeconds);
        await Say(E1062_SoundKey.kr_E1062_bi_04);
        await Say(E1062_SoundKey.kr_E1062_ppi_02);
        await Say(E1062_SoundKey.kr_E1062_pong_12);
        await Pause(1);
    }
}
