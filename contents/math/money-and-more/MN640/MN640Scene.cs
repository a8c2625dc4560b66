namespace Tovana.Contents.Math.MN640;

/// <summary>Five times two trucks meet, with one to five things. The bigger number may drive on.</summary>
public class MN640Scene : Lecture
{
    private const float TruckX = 365;

    private static readonly string[] s_colors = ["red", "blue", "green", "orange", "purple", "yellow"];

    /// <summary>What the two trucks carry, and how many, whoever is on the left; where they meet, and what is said.</summary>
    protected sealed record Meeting(string Thing, int One, int Other, Backdrop Where, float Ground, string Question, string Result);

    protected virtual IReadOnlyList<Meeting> Meetings => field ??=
    [
        new("red-apple", 1, 3, Backdrops.Road, -360, MN640_SoundKey.kr_m_2na_35, MN640_SoundKey.kr_m_na_214_1),
        new("wrapped-gift", 4, 2, Backdrops.Road.In(Season.Winter), -360, MN640_SoundKey.kr_m_na_164_01, MN640_SoundKey.kr_m_na_215_1),
        new("brick", 3, 5, Backdrops.ConstructionSite, -330, MN640_SoundKey.kr_m_na_164_01, MN640_SoundKey.kr_m_na_216_1),
        new("teddy-bear", 2, 1, Backdrops.CarPark, -360, MN640_SoundKey.kr_m_na_164_01, MN640_SoundKey.kr_m_na_217_2),
        new("pear", 5, 4, Backdrops.Road.In(Season.Autumn), -360, MN640_SoundKey.kr_m_na_164_01, MN640_SoundKey.kr_m_na_218_1),
    ];

    /// <summary>Whether one sees the first two trucks arrive.</summary>
    protected virtual bool DriveIn => true;

    public override IEnumerable<int> Numbers => Meetings.Select(static meeting => System.Math.Max(meeting.One, meeting.Other));

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xBFD9F2));
        foreach (var (i, meeting) in Meetings.Index())
            scene.Stage<MN640_Stage>(stage =>
            {
                meeting.Where.AddTo(stage.Node);
                var (loads, most) = (Game.Current.Random.Shuffle([meeting.One, meeting.Other]), System.Math.Max(meeting.One, meeting.Other));
                (stage.question, stage.result, stage.driveIn) = (meeting.Question, meeting.Result, i == 0 && DriveIn);
                stage.leftTruck = MN640_Truck.Add(stage.Node, loads[0], most, meeting.Thing, s_colors[i], new(-TruckX, meeting.Ground));
                stage.rightTruck = MN640_Truck.Add(stage.Node, loads[1], most, meeting.Thing, s_colors[i + 1], new(TruckX, meeting.Ground));
                stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }
}
