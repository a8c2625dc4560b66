namespace Tovana.Contents.Math.MS404.Script;

/// <content>What is said of each shape.</content>
public static partial class MS404_SoundKey
{
    public static string About(Form form) => form switch
    {
        Form.Square => narr_7,
        Form.Triangle => narr_8,
        Form.Rectangle => narr_9,
        Form.Diamond => narr_10,
        Form.Oval => narr_12,
        Form.Star => narr_13,
        Form.Heart => narr_14,
        _ => narr_11,
    };
}
