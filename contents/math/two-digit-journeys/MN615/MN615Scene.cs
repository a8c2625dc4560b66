namespace Tovana.Contents.Math.MN615;

/// <summary>A film, and six birthdays of grown-ups and big children, with long candles for tens.</summary>
public sealed class MN615Scene : BirthdayScene
{
    private const string Film = "MN615_MOV0";

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = CandleFilm.Explains };

    protected override IReadOnlyList<Birthday> Birthdays => field ??=
    [
        new(Guests.Get("girl"), [Guests.Get("boy"), Guests.Get("dog")], Backdrops.Room, 12, 0xF08A5C, 0x9ED3B4, "blue", MN615_SoundKey.Narration1),
        new(Guests.Get("dancer"), [], Backdrops.Stage, 21, 0xF79AD3, 0xB9A2E8, "purple", MN615_SoundKey.Narration2, HasParty: false),
        new(Guests.Get("father"), [], Backdrops.Beach, 30, 0x5BB8D6, 0xF7D27A, "red", MN615_SoundKey.Narration3, HasParty: false),
        new(Guests.Get("mother"), [], Backdrops.Garden.In(Season.Autumn), 34, 0xE8606A, 0xF3C98B, "green", MN615_SoundKey.Narration4, HasParty: false),
        new(Guests.Get("shopkeeper"), [], Backdrops.Cafe, 43, 0x8E6BE0, 0xF4A6B8, "yellow", MN615_SoundKey.Narration5, HasParty: false, Height: 490),
        new(Guests.Get("uncle"), [], Backdrops.Mountainside, 45, 0x6CC47A, 0x8E84D6, "orange", MN615_SoundKey.Narration6, HasParty: false),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        AddBirthdays(scene, MN615_SoundKey.Number, MN615_SoundKey.Guide, MN615_SoundKey.Clear);
    }
}
