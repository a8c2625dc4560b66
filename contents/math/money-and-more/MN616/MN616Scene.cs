using Tovana.Contents.Math.MN608;

namespace Tovana.Contents.Math.MN616;

/// <summary>Dozo sits at the till of the supermarket. The child pays for food.</summary>
public class MN616Scene : MN608Scene
{
    protected override IReadOnlyList<Ware> Wares => field ??=
    [
        new("carrot", 11, MN616_SoundKey.mn616_carrot_5, MN616_SoundKey.kr_m_py_18_32_03, MN616_SoundKey.kr_m_py_13_27_04),
        new("pear", 13, MN616_SoundKey.mn616_banana_1, MN616_SoundKey.kr_m_py_19_33_01, MN616_SoundKey.kr_m_py_14_28_04),
        new("meat-on-bone", 22, MN616_SoundKey.mn616_meat_3, MN616_SoundKey.kr_m_py_20_34_03, MN616_SoundKey.kr_m_py_15_29_01),
        new("fish", 30, MN616_SoundKey.mn616_fish_3, MN616_SoundKey.kr_m_py_21_35_04, MN616_SoundKey.kr_m_py_16_30_03),
        new("watermelon", 32, MN616_SoundKey.mn616_watermelon_4, MN616_SoundKey.kr_m_py_22_36_01, MN616_SoundKey.kr_m_py_17_31_02),
    ];

    /// <summary>Meat and fish are packed.</summary>
    protected override Picture Look(string thing) => thing is not ("meat-on-bone" or "fish") ? base.Look(thing) : Picture.Draw($"packed {thing}", 250, 210, p =>
    {
        p.Solid(Craft.Box(0, 0, 240, 200, 34), Color.Rgb(0xDDE6EE), 12);
        p.Fill(Craft.Box(0, 4, 206, 162, 22), Color.White);
        p.Draw(Pictures.Get(thing), Rect.Around(new(0, 4), new(150)));
        p.Fill(Craft.Box(0, 4, 206, 162, 22), Color.Rgb(0xBFE0F7, 0.25f));
        foreach (var x in new[] { -62, -30 })
            p.Stroke(Shape.Draw(o => o.Move(x - 24, 20).Line(x + 20, 74)), Color.White.WithAlpha(0.75f), 9);
    });

    protected override string Opening => MN616_SoundKey.kr_mn616_na_01;

    protected override Backdrop Where => Backdrops.Shop;

    protected override float Way => 1500;

    protected override Color Counter => Color.Rgb(0xB9C8DA);

    protected virtual Color Purse => Colors.Green;

    protected override void Build()
    {
        Belt conveyor = null!;
        Build<MN616_Stage>(Belt.Top - 95, Purse, Vessels.Box, world => conveyor = world.Belt(new(-560, -80), 1300, order: 8), stage => stage.conveyor = conveyor);
    }
}
