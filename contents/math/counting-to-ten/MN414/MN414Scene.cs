namespace Tovana.Contents.Math.MN414;

/// <summary>Four birthdays: six, seven, eight and nine years.</summary>
public sealed class MN414Scene : BirthdayScene
{
    protected override IReadOnlyList<Birthday> Birthdays => field ??=
    [
        new(Cast.Vezez, [Cast.Bimo, Cast.Vezo], Backdrops.ToyRoom, 6, 0xF27FA5, 0x8ED2C8, "purple", MN414_SoundKey.Narration1),
        new(Cast.Ziri, [Cast.Komi, Cast.Dozo], Backdrops.Garden, 7, 0xF7C948, 0xF4A6B8, Mixed, MN414_SoundKey.Narration2, HasParty: false),
        new(Cast.Dodu, [Cast.Rudov, Cast.Veziz], Backdrops.Beach, 8, 0x9B6BE0, 0xF0C06A, "red", MN414_SoundKey.Narration3, HasParty: false),
        new(Guests.Get("robot"), [Guests.Get("alien"), Cast.Zerodavi], Backdrops.Space, 9, 0x4BB5D0, 0x6B6AA8, Mixed, MN414_SoundKey.Narration4, HasParty: false, Height: 545),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC4D2));
        AddBirthdays(scene, MN414_SoundKey.Number, MN414_SoundKey.Guide, MN414_SoundKey.Clear);
    }
}
