namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>The joints of a body, in the order in which a <see cref="HumanPoseModel"/> has them. The left ones are seen on the right.</summary>
public enum EHumanPoseBodyParts
{
    BodyJointHead,
    BodyJointNeck,
    BodyJointRightShoulder,
    BodyJointRightElbow,
    BodyJointRightWrist,
    BodyJointLeftShoulder,
    BodyJointLeftElbow,
    BodyJointLeftWrist,
    BodyJointNose,
    BodyJointRightEye,
    BodyJointRightEar,
    BodyJointLeftEye,
    BodyJointLeftEar,
    BodyJointRightHip,
    BodyJointLeftHip,
    BodyJointSpine,
}
