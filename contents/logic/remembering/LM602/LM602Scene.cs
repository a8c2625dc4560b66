namespace Tovana.Contents.Logic.LM602;

/// <summary>Two friends and up to four doors, in five places. Other lectures send others on other ways.</summary>
public class LM602Scene : Lecture
{
    private const float DoorsAt = -170, WallAt = -335, FriendHeight = 330, CardSize = 250;
    private const int DoorOrder = 10, CardOrder = 40;

    private static readonly Vector2 s_start = new(-1250, -440), s_card = new(0, -390), s_onWall = new(0, 130);

    private static readonly Picture s_empty = Things.Card("", Color.White, CardSize, CardSize);

    protected virtual IReadOnlyList<LM602_Round> Rounds =>
    [
        new(Backdrops.Meadow, HouseRoof.Pointed, [Colors.Red, Colors.Blue], 0,
            LM602_SoundKey.look_1, LM602_SoundKey.ask_1, LM602_SoundKey.told_1,
            new(Cast.Vezez, "", Way.Wander, Way.Wander, Way.Enter(0)),
            new(Cast.Dozo, LM602_SoundKey.dozo_fail, Way.Wander, Way.Wander, Way.Enter(1))),
        new(Backdrops.FairyLand, HouseRoof.Battlements, [Colors.Purple, Colors.Green], 1,
            LM602_SoundKey.look_2, LM602_SoundKey.ask_2, LM602_SoundKey.told_2,
            new(Guests.Get("princess"), "", Way.Wander, Way.Wander, Way.Enter(1)),
            new(Guests.Get("frog"), LM602_SoundKey.frog_fail, Way.Wander, Way.Wander, Way.Enter(0))),
        new(Backdrops.Bay, HouseRoof.Striped, [Colors.Yellow, Colors.Pink, Colors.Blue], 2,
            LM602_SoundKey.look_3, LM602_SoundKey.ask_3, LM602_SoundKey.told_3,
            new(Cast.Rudov, "", Way.Wander, Way.Wander, Way.Enter(2)),
            new(Cast.Vovev, "", Way.Stumble, Way.Leave)) { Found = Pictures.Get("towel") },
        new(Backdrops.SnowField, HouseRoof.Dome, [Colors.Blue, Colors.Purple, Colors.Green, Colors.Orange], 3,
            LM602_SoundKey.look_4, LM602_SoundKey.ask_4, LM602_SoundKey.told_4,
            new LM602_Walker(Cast.Komi, LM602_SoundKey.komi_left, Way.Visit(1), Way.Enter(3))),
        new(Backdrops.HouseFront, null, [Colors.Green, Colors.Red, Colors.Yellow, Colors.Blue], 3,
            LM602_SoundKey.look_5, LM602_SoundKey.ask_5, LM602_SoundKey.told_5,
            new(Guests.Get("boy"), LM602_SoundKey.boy_left, Way.Visit(0), Way.Go(0, -470), Way.Enter(3)),
            new(Guests.Get("girl"), LM602_SoundKey.girl_fail, Way.Visit(3), Way.Enter(1))),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8C6A4F));
        foreach (var round in Rounds)
            scene.Stage<LM602_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // Where there is room, houses have a window to the right of their doors. Towers stay slender.
                var (apart, beside) = (round.Roof, round.Doors.Length) switch { (null, _) => (300f, 0f), (HouseRoof.Battlements, _) => (560, 0), (_, 2) => (560, 150), (_, 3) => (472, 130), _ => (345, 0) };
                Vector2[] places = [.. Arrange.Row(round.Doors.Length, apart).Select(at => at - new Vector2(beside / 2, 0))];
                var colors = round.Doors;
                var foot = round.Roof is null ? WallAt : MathF.Min(DoorsAt, places.Min(place => round.Where.GroundAt(place.X) ?? 0) - 15);
                LM602_Door[] doors = [.. places.Select((place, i) =>
                {
                    var house = round.Roof is { } roof ? SmallHouse.Draw(roof, colors[i], beside) : null;
                    return stage.Offer(LM602_Door.Add(stage.Node, new(place.X, foot), house, colors[i], i, DoorOrder));
                })];
                stage.chaList = [.. round.Walkers.Select(walker =>
                {
                    var spine = stage.Node.Figure(walker.Who, s_start, height: FriendHeight);
                    return spine.Node.Add<LM602_Cha>(friend => (friend.spineAnim, friend.doors, friend.way, friend.fail) = (spine, doors, walker.Way, walker.Fail));
                })];
                stage.quizeBox = stage.Node.Picture(round.Walkers[0].Who.ToPicture().On(s_empty, new(CardSize * 0.84f)), round.Roof is null ? s_onWall : s_card, CardSize, CardOrder).Node;
                stage.quizeBox.Area(new(CardSize));
                (stage.notQuizItemFadeOn, stage.answerIndexList) = (true, [round.Answer]);
                (stage.look, stage.question, stage.told, stage.found) = (round.Look, round.Question, round.Told, round.Found);
            });
    }
}
