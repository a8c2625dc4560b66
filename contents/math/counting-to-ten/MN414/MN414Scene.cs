using Tovana.Contents.Math.MN414.Scripts;

namespace Tovana.Contents.Math.MN414;

/// <summary>Four birthdays: six, seven, eight and nine years.</summary>
public sealed class MN414Scene : Lecture
{
    private const float CakeY = -210, BoxX = -560;

    private static readonly (SkeletonData Main, SkeletonData[] Guests, Backdrop Where, int Age, uint Icing, uint Cloth, string Candle, string Narration)[] s_parties =
    [
        (Cast.Vezez, [Cast.Bimo, Cast.Vezo], Backdrops.ToyRoom, 6, 0xF27FA5, 0x8ED2C8, "purple", MN414_SoundKey.Narration1),
        (Cast.Ziri, [Cast.Komi, Cast.Dozo], Backdrops.Garden, 7, 0xF7C948, 0xF4A6B8, "blue", MN414_SoundKey.Narration2),
        (Cast.Dodu, [Cast.Rudov, Cast.Veziz], Backdrops.Cafe, 8, 0x9B6BE0, 0xF0C06A, "red", MN414_SoundKey.Narration3),
        (Guests.Get("robot"), [Guests.Get("alien"), Cast.Zerodavi], Backdrops.Space, 9, 0x4BB5D0, 0x6B6AA8, "green", MN414_SoundKey.Narration4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC4D2));
        foreach (var party in s_parties)
            scene.Stage<MN414_Stage>(stage =>
            {
                party.Where.AddTo(stage.Node);
                stage.narration = party.Narration;
                stage.main = stage.Node.Figure(party.Main, new(0, -130), 470 / party.Main.Bounds.Height, order: 5);
                stage.guests = [.. party.Guests.Select((guest, i) => stage.Node.Figure(guest, new(i == 0 ? -390 : 390, -190), 430 / guest.Bounds.Height, order: 6))];
                stage.Node.Picture(BirthdayTable.Cloth(Color.Rgb(party.Cloth)), new(0, -420), 360, order: 10);
                var cake = stage.Node.Picture(BirthdayTable.Cake(Color.Rgb(party.Icing)), new(60, CakeY), 420, order: 20).Node;
                stage.cake = Cake(cake, party.Age);
                stage.age = stage.Node.Picture(Things.Card("", Color.White, 210, 220), new(620, 180), 220, order: 8).Node;
                stage.age.Words($"{party.Age}", new(0, 4), 170, Color.Rgb(party.Icing).Darker(0.2f), order: 9);
                stage.Node.Picture(BirthdayTable.CandleBox, new(BoxX, -400), 190, order: 30);
                stage.candles = [.. Enumerable.Range(1, party.Age).Select(i => Candle(stage.Node, party.Candle, i))];
            });
    }

    private static DropPlace Cake(Node cake, int age)
    {
        cake.Area(new(760, 640), new(0, 110));
        var places = BirthdayTable.Candles(age);
        return cake.Add<DropPlace>(place => (place.Room, place.Spot) = (age, i => places[i] - new Vector2(0, 40)));
    }

    private static LoosePiece Candle(Node stage, string color, int i)
    {
        var candle = stage.Figure(Things.CandleFigure, new(BoxX, -440), 0.95f, order: 31 + i);
        candle.Skeleton.SetSkin(color);
        candle.Node.Name = $"candle {i}";
        candle.Node.Area(new(170, 230), new(0, 80));
        return candle.Node.Add<LoosePiece>();
    }
}
