namespace Tovana.Contents.Math.MO411;

/// <summary>A giant die that rolls through the worlds of toys and tales, up to four, and two hands that show its number.</summary>
public sealed class MO411Scene : DieHandsScene
{
    protected override (string First, string Next, string Hands) Lines => (MO411_SoundKey.kr_mo411_na_02_b, MO411_SoundKey.kr_mo411_na_01_b, MO411_SoundKey.kr_mo411_na_03_b);

    protected override IReadOnlyList<string> Questions => MO411_SoundKey.Question;

    protected override Color Cover => Color.Rgb(0xC9E8B8);

    protected override bool RingsAtEnd => true;

    protected override IReadOnlyList<Round> Rounds => field ??=
    [
        new(Backdrops.ToyRoom, Cast.Dozo, Colors.Green, 2, 1, false),
        new(Backdrops.Cave, Guests.Get("dwarf"), Colors.Orange, 3, 1, false),
        new(Backdrops.DinosaurLand, Guests.Get("frog"), Colors.Purple, 3, 1, true),
        new(Backdrops.Castle, Guests.Get("princess"), Colors.Pink, 4, 2, false),
        new(Backdrops.Space, Guests.Get("alien"), Colors.Blue, 4, 3, true),
        new(Backdrops.FairyLand.At(Daytime.Evening), Guests.Get("fairy"), Colors.Red, 4, 1, true),
    ];
}
