using Tovana.Contents.Logic.LM401;

namespace Tovana.Contents.Logic.LM402;

/// <summary>Lifts in five places, and five children, who look different from behind, too.</summary>
public sealed class LM402Scene : LM401Scene
{
    /// <summary>So large that it goes around a head with hair.</summary>
    private static readonly Picture s_cap = Picture.Draw("cap for thick hair", 250, 230, static p => p.Draw(Pictures.Get("billed cap"), Rect.Around(new(8, -42), new(250))));

    private static readonly LM401_Passenger[] s_children =
    [
        new(Guests.Get("girl"), LM402_SoundKey.greet_0, LM402_SoundKey.told_0, LM402_SoundKey.fail_0),
        new(Cast.Of(Guests.LookOf("girl") with { Hair = Color.Rgb(0xC9502E), Shirt = Colors.Green, Trousers = Colors.Green, Dress = Dress.Skirt, DressColor = Colors.Green }),
            LM402_SoundKey.greet_1, LM402_SoundKey.told_1, LM402_SoundKey.fail_1),
        new(Cast.Of(Guests.LookOf("girl") with { Fur = Color.Rgb(0xFBD3B0), Arms = Color.Rgb(0xFBD3B0), Hair = Color.Rgb(0xF2C14E), Shirt = Colors.Purple, Hat = Hats.Party(Colors.Pink) }),
            LM402_SoundKey.greet_2, LM402_SoundKey.told_2, LM402_SoundKey.fail_2),
        new(Guests.Get("boy"), LM402_SoundKey.greet_3, LM402_SoundKey.told_3, LM402_SoundKey.fail_3),
        new(Cast.Of(Guests.LookOf("boy") with { Fur = Color.Rgb(0x8A5638), Arms = Color.Rgb(0x8A5638), Hair = Color.Rgb(0x2F2630), Shirt = Colors.Red, Hat = s_cap }),
            LM402_SoundKey.greet_4, LM402_SoundKey.told_4, LM402_SoundKey.fail_4),
    ];

    protected override IReadOnlyList<(Backdrop Where, Color Lift, string Look, LM401_Passenger[] Passengers)> Floors =>
    [
        (Backdrops.Classroom, Colors.Green, LM402_SoundKey.narr_0_0, Children(0, 1, 3)),
        (Backdrops.ConveyorHall, Colors.Blue, LM402_SoundKey.narr_0_1, Children(1, 2, 0)),
        (Backdrops.Castle, Colors.Red, LM402_SoundKey.narr_0_2, Children(2, 1, 4)),
        (Backdrops.Mountainside.In(Season.Winter), Colors.Purple, LM402_SoundKey.narr_0_3, Children(3, 4, 0, 2)),
        (Backdrops.Stage, Colors.Pink, LM402_SoundKey.narr_0_4, Children(4, 3, 2, 1, 0)),
    ];

    private static LM401_Passenger[] Children(params int[] which) => [.. which.Select(static i => s_children[i])];
}
