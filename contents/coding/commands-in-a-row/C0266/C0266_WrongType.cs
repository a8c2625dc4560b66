namespace Tovana.Contents.Coding.C0266;

/// <summary>Why a script has failed.</summary>
public enum C0266_WrongType
{
    None,
    OnlyAddedDough,
    OnlyAddedRedbean,
    AddDoughSuccession,
    AddRedbeanSuccession,
    UnfinishedBun,
    NeedMoreBun,
    ExcessiveBun,
}

internal static class WrongTypes
{
    /// <summary>The key of what is said then.</summary>
    public static string Reason(this C0266_WrongType wrong) => wrong switch
    {
        C0266_WrongType.OnlyAddedDough => C0266_SoundKey.kr_c0266_mn_12,
        C0266_WrongType.OnlyAddedRedbean => C0266_SoundKey.kr_c0266_mn_13,
        C0266_WrongType.AddDoughSuccession => C0266_SoundKey.kr_c0266_mn_14_alt_2,
        C0266_WrongType.AddRedbeanSuccession => C0266_SoundKey.kr_c0266_mn_15_alt_2,
        C0266_WrongType.UnfinishedBun => C0266_SoundKey.kr_c0266_mn_18,
        C0266_WrongType.NeedMoreBun => C0266_SoundKey.kr_c0266_mn_16,
        _ => C0266_SoundKey.kr_c0266_mn_19,
    };
}
