/*
 * Holds sound keys as constants whose text is their own identifier, because each is set with
 * nameof. Renaming a constant therefore also changes the key that is handed to the sound player,
 * although the code still compiles. The class lies in the Scripts namespace, and MN402Scene names
 * it through that when it passes on the stage-clear key. Some keys carry the prefix of another
 * lecture, so the prefix does not tell where a sound is used.
 */
namespace Tovana.Contents.Math.MN402.Scripts;

/// <summary>The names under which the lecture's sounds are played.</summary>
public static class MN402_SoundKey
{
    public const string BGM004 = nameof(BGM004);
    public const string kr_m_na_274_1 = nameof(kr_m_na_274_1);
    public const string kr_m_na_310 = nameof(kr_m_na_310);
    public const string kr_m_na_01_02 = nameof(kr_m_na_01_02);
    public const string kr_m_na_02_02 = nameof(kr_m_na_02_02);
    public const string kr_m_na_11_01_02 = nameof(kr_m_na_11_01_02);
    public const string kr_m_na_12_01_02 = nameof(kr_m_na_12_01_02);
    public const string kr_m_fema_33_01 = nameof(kr_m_fema_33_01);
    public const string mn402_04_robot02 = nameof(mn402_04_robot02);
    public const string mn403_04_airplane = nameof(mn403_04_airplane);
    public const string mn402_05_monster_02 = nameof(mn402_05_monster_02);
    public const string mn402_10_monsterfootstep = nameof(mn402_10_monsterfootstep);
    public const string mn402_05_monster = nameof(mn402_05_monster);
    public const string mn402_03_toycar = nameof(mn402_03_toycar);
    public const string mn402_11_carhorn = nameof(mn402_11_carhorn);
    public const string mn402_06_shovel = nameof(mn402_06_shovel);
    public const string mn402_06_stamp_02 = nameof(mn402_06_stamp_02);
    public const string mn402_08_bookmove_02 = nameof(mn402_08_bookmove_02);
    public const string mn401_02_stageclear = nameof(mn401_02_stageclear);
    public const string mn509_01_clear = nameof(mn509_01_clear);
}
