namespace Tovana.Contents.Math.MN405;

/// <summary>A theater whose musicians have fallen asleep. Each whom the child wakes joins in the music.</summary>
public sealed class MN405Scene : Lecture
{
    private const float Floor = -375, Widest = 430, Room = 1320;

    private static readonly (SkeletonData Musician, string Instrument, string Act, string Part)[] s_band =
    [
        (Cast.Rudov, "accordion", "carry", MN405_SoundKey.kr_m_pp_13_vocal),
        (Cast.Dozo, "drum", "drum", MN405_SoundKey.mn405_04_drumloop_03),
        (Cast.Zerodavi, "flute", "drink", MN405_SoundKey.mn405_06_woodwindloop_03),
        (Cast.Vovev, "maracas", "dance", MN405_SoundKey.mn405_05_castanetsloop_03),
    ];

    /// <summary>Who plays in each round, from the left.</summary>
    private static readonly (int[] Players, string Task)[] s_rounds =
    [
        ([0], MN405_SoundKey.kr_m_2na_21_03),
        ([0, 1], MN405_SoundKey.kr_m_na_303_1),
        ([1, 2, 0], MN405_SoundKey.task_3),
        ([3], MN405_SoundKey.task_4),
        ([3, 2], MN405_SoundKey.task_5),
        ([0, 1, 2, 3], MN405_SoundKey.task_6),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<FennikNormalEntry, MN405_Manager, StageBase>(Code);
        var world = scene.Share.World;
        Backdrops.Stage.AddTo(world);
        scene.Share.sound = new Node("band", world).Add<SongParts>(static sound => sound.parts = [.. s_band.Select(static one => one.Part)]);
        scene.Share.theater = MN405_Theater.Add(world);
        foreach (var round in s_rounds)
            scene.Stage<MN405_Stage>(stage =>
            {
                stage.task = round.Task;
                stage.actors = [.. Arrange.Row(round.Players.Length, MathF.Min(Widest, Room / round.Players.Length)).Zip(round.Players, (at, player) =>
                    MN405_Actor.Add(stage.Node, s_band[player].Musician, s_band[player].Instrument, s_band[player].Act, s_band[player].Part, at + new Vector2(0, Floor)))];
            });
    }
}
