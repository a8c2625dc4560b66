using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A road, and before it a pavement on which those wait who want a ride.</summary>
public static class Kerb
{
    /// <summary>Where wheels and feet are.</summary>
    public const float Road = -205, Pavement = -475;

    /// <summary>How far a street has to be lifted for its houses to stand behind the road.</summary>
    public const float Lift = 110;

    private const float Top = -120, Height = 420;

    private static readonly Picture s_picture = Picture.Draw("kerb", Backdrop.Width, Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Height), Color.Rgb(0x7D8296));
        for (var x = -1120; x <= 1120; x += 160)
            p.Fill(Craft.Box(x, 150, 90, 10, 5), Color.White.WithAlpha(0.75f));
        p.Fill(Craft.Box(0, -75, Backdrop.Width, 270), Color.Rgb(0xF0DFC4));
        p.Fill(Craft.Box(0, 54, Backdrop.Width, 16), Color.Rgb(0xFFF6E4));
        for (var x = -1100; x <= 1100; x += 200)
            p.Fill(Craft.Box(x, -80, 5, 252), Color.Rgb(0xDCC7A6));
    });

    public static void Add(Node stage) => stage.Picture(s_picture, new(0, Top - (Height / 2)), Height, order: 1);
}
