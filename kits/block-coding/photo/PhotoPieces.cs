using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>What the scene of a lecture needs that ends with a photo.</summary>
public static class PhotoPieces
{
    private const int LightOrder = 15_000;

    /// <summary>The light of the photo. Said before the first stage.</summary>
    public static void AddPhotoLight(this PlavoCodingPrograming_ShareData share)
    {
        var canvas = UiNodes.Canvas("light", order: LightOrder);
        canvas.SortingLayer = SortingLayers.Foreground;
        var light = canvas.Panel(Color.White).Fill();
        light.Node.IsSwitchedOn = false;
        share.canvasFader = light.Node.Add<CanvasFader>(fader => fader.fadeImage = light);
    }
}
