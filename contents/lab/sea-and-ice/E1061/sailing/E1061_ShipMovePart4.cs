namespace Tovana.Contents.Exp.E1061;

/// <summary>The way home. Those who were helped come along.</summary>
public sealed class E1061_ShipMovePart4 : E1061_ShipMove
{
    public E1061_ShipMovePart4() => (task, onTheWay) = (E1061_SoundKey.SailHome, E1061_SoundKey.FriendsComeAlong);

    protected override async Task LookAround()
    {
        Node.Effect(Particles.Clear).PlayOnce(Ship.Node.Position + new Vector3(0, 400, 0));
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.mn509_01_clear);
        await Say(E1061_SoundKey.kr_E1061_bi_15);
    }
}
