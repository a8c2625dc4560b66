using Tovana.Contents.Math.MM522.Scripts;

namespace Tovana.Contents.Math.MM522;

/// <summary>A summer day at two pools: a bear finds out which is shallow and which is deep, and then his friends may bathe.</summary>
public sealed class MM522Scene : Lecture
{
    private const int FriendOrder = 10;
    private const float EagleWay = 2700, EagleSeconds = 18;

    private static readonly SkeletonData s_eagle = Rigs.Animal(Pictures.Get("eagle"), 170);

    private static readonly Bather s_bear = new(static () => Cast.Rudov, 0, 560, true, MM522_SoundKey.kr_mm522_ch_ma_02_2);

    /// <summary>In the order in which they are called. Nobody waits above the own pool, or behind somebody who is in the water already.</summary>
    private static readonly Bather[] s_others =
    [
        new(static () => Cast.Vezo, 495, 230, false, MM522_SoundKey.kr_mm522_ch_ma_04_1, MM522_SoundKey.kr_mm522_ch_ma_05_1, MM522_SoundKey.VezoWrong),
        new(static () => Cast.Dozo, -495, 540, true, MM522_SoundKey.kr_mm522_ch_fe_01, MM522_SoundKey.kr_mm522_ch_fe_03, MM522_SoundKey.DozoWrong),
        new(static () => Cast.Vovev, 10, 260, false, MM522_SoundKey.kr_mm522_ch_ma_06_2, MM522_SoundKey.kr_mm522_ch_ma_07_1, MM522_SoundKey.VovevWrong),
        new(static () => Cast.Veziz, -210, 540, true, MM522_SoundKey.kr_mm522_ch_fe_02, MM522_SoundKey.kr_mm522_ch_fe_04, MM522_SoundKey.VezizWrong),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8FD3F0));
        // In some plays all is the other way round.
        var side = Game.Current.Random.Pick([-1, 1]);
        scene.Stage<MM522_Stage>(stage =>
        {
            (stage.low, stage.deep) = Lay(stage.Node, side, room: 1);
            stage.character = Add(stage.Node, s_bear, side);
        });
        scene.Stage<MM522_SecondStage>(stage =>
        {
            (stage.low, stage.deep) = Lay(stage.Node, side, room: 2);
            stage.characters = [.. s_others.Select(friend => Add(stage.Node, friend, side))];
            // He watches, behind the little ones.
            stage.Node.Figure(s_bear.Figure(), new(side * 345, PoolSide.Edge), height: s_bear.Height, order: FriendOrder - 1);
        });
    }

    private static (MM522_Pool Low, MM522_Pool Deep) Lay(Node stage, int side, int room)
    {
        Backdrops.Park.AddTo(stage);
        PoolSide.Build(stage, side);
        var eagle = stage.Figure(s_eagle, new(-EagleWay / 2, 250));
        eagle.State.Set(0, "fly", loop: true);
        eagle.Node.MoveBy(new(EagleWay, 60), EagleSeconds).Ease(Ease.Linear).Repeat();
        return (PoolSide.Add(stage, isDeep: false, side, room), PoolSide.Add(stage, isDeep: true, side, room));
    }

    private static MM522_Item Add(Node stage, Bather friend, int side)
    {
        var data = friend.Figure();
        var figure = stage.Figure(data, new(side * friend.X, PoolSide.Edge), height: friend.Height, order: FriendOrder);
        figure.Node.Area(new(friend.Height * 0.55f, friend.Height * 0.85f), new(0, friend.Height * 0.4f));
        return figure.Node.Add<MM522_Item>(item =>
            (item.figure, item.isDeep, item.call, item.thanks, item.wrong) = (figure, friend.IsDeep, friend.Call, friend.Thanks, friend.Wrong));
    }

    private sealed record Bather(Func<SkeletonData> Figure, float X, float Height, bool IsDeep, string Call, string Thanks = "", string Wrong = "");
}
