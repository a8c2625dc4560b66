namespace Tovana.Modules.FaceRecognition;

/// <summary>The lines on which the points of a face lie, in the order of their numbers. The right eye is that of whoever is seen: it lies at the left of a picture.</summary>
public enum EFaceContour
{
    Jaw,
    RightEyebrowTop,
    RightEyebrowBottom,
    LeftEyebrowTop,
    LeftEyebrowBottom,
    NoseBridge,
    NoseBottom,
    RightEye,
    LeftEye,
    UpperLipTop,
    LowerLipBottom,
    UpperLipBottom,
    LowerLipTop,
    Pupils,
}
