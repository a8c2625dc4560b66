using Tovana.Contents.Math.MO617;

namespace Tovana.Contents.Math.MO625;

/// <summary>Animals want their shirts and cars painted, and some of their sums take away.</summary>
public sealed class MO625Scene : MO617Scene
{
    /// <summary>Its nest and its ferns would be cut off by the yard for the cars: what is near lies before that, too.</summary>
    private static readonly Backdrop s_dinosaurLand = Backdrops.DinosaurLand.At(Daytime.Evening).With(static place =>
        place.Picture(s_dinosaurLand!.AsSeenFrom(place).Layers[2]!, default, order: 6));

    protected override IReadOnlyList<Round> Rounds => field ??=
    [
        new(Backdrops.FarmYard, false, [(1, Colors.Blue)], ("3 - 2 = 1", Guests.Get("pig"), MO625_SoundKey.character_1_pig), ("2 - 1 = 1", Guests.Get("cow"), MO625_SoundKey.character_2_cow)),
        new(Backdrops.SnowField, false, [(2, Colors.Orange), (3, Colors.Purple)], ("1 + 1 = 2", Guests.Get("bear"), MO625_SoundKey.character_1_bear), ("5 - 2 = 3", Guests.Get("rabbit"), MO625_SoundKey.character_2_rabbit)),
        new(Backdrops.FairyLand, false, [(5, Colors.Yellow), (3, Colors.Red)], ("4 + 1 = 5", Guests.Get("mouse"), MO625_SoundKey.character_1_mouse), ("1 + 2 = 3", Guests.Get("cat"), MO625_SoundKey.character_2_cat), ("6 - 3 = 3", Guests.Get("hamster"), MO625_SoundKey.character_1_hamster)),
        new(Backdrops.CropField.In(Season.Autumn), true, [(6, Colors.Green)], ("2 + 4 = 6", Guests.Get("dog"), MO625_SoundKey.character_1_dog), ("8 - 2 = 6", Guests.Get("monkey"), MO625_SoundKey.character_2_monkey)),
        new(Backdrops.Meadow.In(Season.Winter), true, [(4, Colors.Pink), (1, Colors.Blue)], ("5 - 4 = 1", Guests.Get("bear"), MO625_SoundKey.character_1_bear), ("9 - 5 = 4", Guests.Get("rabbit"), MO625_SoundKey.character_2_rabbit)),
        new(s_dinosaurLand, true, [(7, Colors.Yellow), (9, Colors.Green), (5, Colors.Red)], ("8 - 3 = 5", Guests.Get("pig"), MO625_SoundKey.character_1_pig), ("3 + 4 = 7", Guests.Get("cat"), MO625_SoundKey.character_2_cat), ("9 - 2 = 7", Guests.Get("mouse"), MO625_SoundKey.character_1_mouse)),
    ];

    protected override bool RepeatsAnswers => false;

    protected override Color Cover => Color.Rgb(0xBFD9F2);
}
