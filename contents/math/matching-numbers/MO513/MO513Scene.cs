namespace Tovana.Contents.Math.MO513;

/// <summary>A cube that rolls seven or eight dots, and two hands that show it in seven ways.</summary>
public sealed class MO513Scene : DieHandsScene
{
    protected override (string First, string Next, string Hands) Lines => (MO513_SoundKey.kr_mo513_na3_01, MO513_SoundKey.kr_mo513_na3_02, MO513_SoundKey.kr_mo513_na3_05);

    protected override IReadOnlyList<string> Questions => MO513_SoundKey.Question;

    protected override Color Cover => Color.Rgb(0xF9CFC0);

    protected override IReadOnlyList<Round> Rounds => field ??=
    [
        new(Backdrops.Playground, Guests.Get("monkey"), Color.Rgb(0xE8503A), 7, 4, false),
        new(Backdrops.Cafe, Guests.Get("cat"), Color.Rgb(0x3D8BE0), 7, 2, false),
        new(Backdrops.Park.In(Season.Autumn), Guests.Get("hamster"), Color.Rgb(0x4BB58A), 7, 4, true),
        new(Backdrops.Classroom, Guests.Get("girl"), Color.Rgb(0x8E6BE0), 7, 2, true),
        new(Backdrops.Mountainside, Guests.Get("lion"), Color.Rgb(0xF08A2E), 8, 5, false),
        new(Backdrops.SnowField, Guests.Get("snowman"), Color.Rgb(0x3DB0A6), 8, 4, false),
        new(Backdrops.Stage, Guests.Get("dancer"), Color.Rgb(0xD6456A), 8, 3, false),
    ];
}
